import type {Company} from './companies';
import type {newMember} from './newMember';

/** The user data of someone who creates a new business, with everything that a new account offers. */
export const ownerOf = (company: Company) =>
  ({
    company_ids: [company._id],
    is_account_owner: true,
    features: ['one_flow_templates', 'flows_folders', 'public_flows_enabled'],
    account: {enable_flow_flag: true},
    has_network_user: true,
    network: {
      company_name: company.company_name,
      company_type_name: company.other_company_type ?? company.company_type_name,
      vendor_type: company.company_type,
      company_brand_color: company.brand_color,
    },
  }) satisfies Partial<Parameters<typeof newMember>[0]>;

/*
 * Reads and changes a company's name, colours, settings and images, and hands out its email
 * templates. The handlers get the company already loaded in the `Call`. Changes made through
 * `change` are refused unless the caller is in charge of the company, and it returns the updated
 * record, from which the responses are built. Renaming also reaches into the owner's community
 * profile, which stores its own copy of the name and brand colour.
 */
import {type Call, forMembers} from '../http/endpoints';
import {forbidden, notFound} from '../http/HttpError';
import {type Company, companies, isInCharge} from '../records/companies';
import {companyResponse} from '../records/companyResponse';
import {emailTemplates} from '../records/emailTemplates';
import {imageFrom} from '../records/images';
import {users} from '../records/users';

/**
 * The check for the owner comes before the write, so a refused request leaves the company as it
 * was. It also runs when `changes` is empty.
 */
function change(call: Call, changes: Partial<Company>) {
  const {records, caller, company} = call;
  if (!isInCharge(company, caller._id)) throw forbidden('Only the owner can change the company.');
  return records.change(companies, company._id, changes);
}

/** The profile shows only one business, and doesn't change if that is another one. */
function renameInCommunity({records}: Call, before: Company, {company_name, brand_color}: Company) {
  // The profile is matched by the old name, so this needs the company as it was before the change.
  // An owner who can't be found or has no profile ends here too.
  const owner = records.get(users, before.owner_id);
  if (owner?.network?.company_name !== before.company_name) return;
  records.change(users, owner._id, {
    network: {...owner.network, company_name, company_brand_color: brand_color},
  });
}

const settingsOf = ({company_settings, bank_verification_status}: Company) => ({
  company_settings,
  bank_verification_status,
});

export const companyEndpoints = forMembers({
  'GET companies/:company': ({records, company}) => companyResponse(records, company),
  'PUT companies/:company': call =>
    call.records.together(() => {
      // `call.company` still stands for the company before this change, which is why both versions
      // can be passed on to `renameInCommunity`.
      const company = change(call, call.input.changes('company_name', 'brand_color'));
      renameInCommunity(call, call.company, company);
      return companyResponse(call.records, company);
    }),

  'GET companies/:company/settings': ({company}) => settingsOf(company),
  'PUT companies/:company/settings': call => {
    const {company_settings} = call.company;
    // The stored value is the default, so a request without this flag changes nothing. The other
    // settings are spread in below, because the whole `company_settings` object is written.
    const share_team_members_calendar = call.input
      .within('company_settings')
      .flag('share_team_members_calendar', company_settings.share_team_members_calendar);
    return settingsOf(change(call, {company_settings: {...company_settings, share_team_members_calendar}}));
  },
  'GET companies/:company/company_custom_domain': ({company}) => ({
    _id: company._id,
    company_custom_domains: company.company_custom_domains,
    bank_verification_status: company.bank_verification_status,
  }),
  'PUT companies/:company/company_flow_theme': call => {
    // Without an accent colour, or with an empty one, `change` gets no changes and the stored
    // colour stays, but callers who aren't in charge are still refused.
    const {accent_color} = call.input.within('theme').within('styles').changes('accent_color');
    change(call, accent_color ? {flow_accent_color: accent_color} : {});
    return {};
  },

  'POST companies/:company/photo/icon': call => {
    const company = change(call, {icon_image: imageFrom(call.input.all)});
    return companyResponse(call.records, company);
  },
  'POST companies/:company/photo/cover': call => {
    const {records, company, input} = call;
    const cover_images = [...company.cover_images, imageFrom(input.all)];
    return companyResponse(records, records.change(companies, company._id, {cover_images}));
  },
  'POST companies/:company/assets': ({records, company}) => companyResponse(records, company),
  'GET companies/:company/email/:template': ({records, company, params}) => {
    const template = records.get(emailTemplates, params.template);
    // A template of another company is answered like one that doesn't exist, so its id reveals
    // nothing.
    if (template?.company_id !== company._id) throw notFound('This template');
    return {_id: company._id, bank_verification_status: company.bank_verification_status, vendor_emails: [template]};
  },
});

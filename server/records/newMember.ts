/*
 * Creates a vendor user from a full name, an email and company ids, with defaults that the given
 * fields replace. The first company id becomes the default company.
 */
import {newId} from '../storage/ids';
import type {Account} from './accounts';
import {namesOf, type User} from './users';

const FEATURES = [
  'one_flow_templates',
  'flows_folders',
  'flows_block_files',
  'year_in_review_2022',
  'public_flows_enabled',
  'finance_app',
] as const;

type Given = Pick<User, 'full_name' | 'email' | 'company_ids'> &
  Partial<Omit<User, 'account' | 'features_variations'>> & {
    account?: Partial<Account>;
    features?: (typeof FEATURES)[number][];
  };

/**
 * The account is taken out of the given fields so that a partial one is merged with the defaults
 * instead of replacing them in the last spread. With features ['finance_app'], that flag is "on"
 * and the other names in FEATURES are "off".
 */
export function newMember({full_name, account, features = [], ...given}: Given): User {
  const _id = given._id ?? newId();
  return {
    ...namesOf(full_name),
    system_user_type: 'vendor',
    default_company_id: given.company_ids[0],
    account: {
      _id: _id.split('').reverse().join(''),
      enable_flow_flag: false,
      block_files_flag: false,
      card_on_file_enabled: false,
      has_multiple_brands: false,
      trial: {start_date: new Date().toISOString()},
      ...account,
    },
    features_variations: Object.fromEntries(FEATURES.map(name => [name, features.includes(name) ? 'on' : 'off'])),
    is_activated: true,
    is_active: true,
    is_pro: false,
    is_account_owner: false,
    has_logged_in_via_desktop: false,
    gift_card_feature_allowed: false,
    instant_payout_setup: false,
    user_ui_persistences: [],
    email_signatures: [],
    qn_user_type: ['demo'],
    ...given,
    _id,
  };
}

import {firstCharacters} from '@/core/common/text';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import type {Account} from './accounts';
import {brandOf, companies} from './companies';
import type {Image} from './images';

/** A person: a member of a business, a client, or anybody else who has to do with a project. */
export type User = Entry & {
  first_name: string;
  last_name: string;
  full_name: string;
  email: string;
  system_user_type: 'vendor' | 'client' | 'external';
  company_ids: string[];
  default_company_id?: string;
  account?: Account;

  /** Only members have these here. Each business stores those of other people in its contacts. */
  phone_number?: string | null;
  address?: string | null;
  job_title?: string | null;
  date_of_birth?: string;
  profile_image?: Image | null;
  social_image_url?: string;
  phone_number_for_two_factor_auth?: string;
  last_login_time?: string;

  is_activated?: boolean;
  is_active?: boolean;
  is_pro?: boolean;
  is_account_owner?: boolean;
  has_logged_in_via_desktop?: boolean;
  gift_card_feature_allowed?: boolean;
  instant_payout_setup?: boolean;
  features_variations?: Record<string, 'on' | 'off'>;
  user_ui_persistences?: {key: string; value: unknown}[];
  email_signatures?: {_id: string; title: string; html_body: string}[];
  network?: Record<string, unknown>;
  has_network_user?: boolean;
  qn_user_type?: string[];
  user_intent?: string;
  ab_tests?: Record<string, unknown>;
  onboarding_container?: Record<string, unknown>;
  statsig_stable_id?: string;
};

export const users = kind<User>('user', 'email');

/** There are several if someone has signed up with the address of an existing contact. */
export const usersWithEmail = (records: Records, email: string) =>
  records.all(users, {email: email.trim().toLowerCase()});

/** The company whose notifications include those that aren't about a particular business of the member. */
export const mainCompanyOf = ({default_company_id, company_ids}: User) => default_company_id ?? company_ids[0];

export function namesOf(full_name: string) {
  const [first_name, ...others] = full_name.trim().split(/\s+/);
  return {full_name: full_name.trim(), first_name, last_name: others.join(' ')};
}

export const initialsOf = ({full_name}: Pick<User, 'full_name'>) =>
  full_name
    .split(/\s+/)
    .slice(0, 3)
    .map(name => firstCharacters(name).toUpperCase())
    .join('');

/** If the person belongs to several businesses, `metIn` selects the one that is shown instead of the main one. */
export function personOf(records: Records, user: User, metIn?: string | null) {
  const company = records.get(companies, metIn && user.company_ids.includes(metIn) ? metIn : user.default_company_id);
  return {
    _id: user._id,
    first_name: user.first_name,
    last_name: user.last_name,
    full_name: user.full_name,
    email: user.email,
    initials: initialsOf(user),
    system_user_type: user.system_user_type === 'client' ? 'client' : 'vendor',
    has_network_user: user.has_network_user ?? false,
    job_title: user.job_title ?? null,
    profile_image: user.profile_image ?? null,
    company: company ? brandOf(company) : null,
  };
}

export const personWithId = (records: Records, id: string | undefined, metIn?: string | null) => {
  const user = records.get(users, id);
  return user && personOf(records, user, metIn);
};

/*
 * Describes what is stored about a business and answers small questions about it: its name, its
 * brand and what a user may do in it. Permissions are a list inside the company's own record, so
 * checking them needs no further lookup. The owner is stored separately in owner_id and counts as
 * in charge whatever that list says.
 */
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import type {Attachment, Image} from './images';

export type Permission = 'super_admin' | 'member';
export type Option = {_id: string; label: string; editable: boolean; open_text: boolean};
export type ContactForm = {
  _id: string;
  title: string;
  contact_form_flow_type: 'default' | 'gift_card';
  last_publish_timestamp?: string | null;
  website_views_count: number;
};

/**
 * Options, contact forms, automations and settings are nested in this one record and have no kind
 * of their own here.
 */
export type Company = Entry & {
  company_name: string;
  /** The name under which the bank has registered the business. */
  legal_name?: string;
  company_type: string;
  other_company_type?: string | null;
  company_type_name: string;
  company_vertical?: string;
  bank_verification_status:
    | 'no_bank'
    | 'no_owner'
    | 'exists_bank_owner_issue'
    | 'exists_bank_issue'
    | 'exists_owner_issue'
    | 'completed';
  is_activated: boolean;
  owner_id: string;
  /** The permissions of all members, including the owner. */
  user_permissions: {user_id: string; company_permission: Permission}[];

  brand_color: string;
  flow_accent_color?: string;
  icon_image: Image | null;
  logo_image: Image | null;
  cover_images: Image[];
  company_assets: Attachment[];

  project_types: Option[];
  lead_sources: Option[];
  contact_forms: ContactForm[];
  widget_requests: number;
  workflow_automation_infos: {
    automation_type: string;
    is_automation_on: boolean;
    brochure_container_template_id: string | null;
    questionnaire_template_id: string | null;
  }[];
  company_settings: {_id: string; share_team_members_calendar: boolean};

  qn_url: string;
  company_url_domain: string | null;
  company_url_prefixes: string[];
  company_custom_domains: {full_host_name: string; validation_status: string}[];
  default_timezone: string;
  currency: string;
  country: string;
  email: string | null;
  website_url: string | null;
  about: string | null;
};

export const companies = kind<Company>('company');

/**
 * An unknown company gives an empty text, so callers can use the result in a sentence or response
 * without a check.
 */
export const companyNameOf = (records: Records, company_id: string) =>
  records.get(companies, company_id)?.company_name ?? '';

/**
 * Picks its fields one by one: whatever is added to Company stays out of this short form until it
 * is named here too.
 */
export const brandOf = ({_id, company_name, company_type, company_type_name, icon_image, ...rest}: Company) => ({
  _id,
  company_name,
  company_type,
  company_type_name,
  icon_image,
  bank_verification_status: rest.bank_verification_status,
});

/**
 * Undefined means that the user isn't in the company's list at all, which differs from the
 * permission 'member'.
 */
export const permissionOf = ({user_permissions}: Company, userId: string) =>
  user_permissions.find(({user_id}) => user_id === userId)?.company_permission;

/** Whether this member may change the company's name, brand, settings and bank account. */
export const isInCharge = (company: Company, userId: string) =>
  company.owner_id === userId || permissionOf(company, userId) === 'super_admin';

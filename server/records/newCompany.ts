/*
 * Creates a company record from a name, a type and an owner, and fills in the rest with defaults.
 * Given fields come after the defaults and replace them.
 */
import {EXTENDED_CREATIVE_TYPES_MAP} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES_MAP';
import {idOf, newId} from '../storage/ids';
import type {Company, Option} from './companies';

/**
 * The kind is part of the text for the id because both lists contain "Other". That option is the
 * one with open text, and its label can't be edited.
 */
const optionsOf = (kind: string, labels: string[]): Option[] =>
  labels.map(label => ({
    _id: idOf(`${kind} ${label}`),
    label,
    editable: label !== 'Other',
    open_text: label === 'Other',
  }));

const PROJECT_TYPES = ['Wedding', 'Engagement', 'Family', 'Portrait', 'Corporate', 'Other'];
const LEAD_SOURCES = ['Referral', 'Instagram', 'Google', 'Wedding expo', 'Past client', 'Other'];

type Given = Pick<Company, 'company_name' | 'company_type' | 'owner_id'> & Partial<Company>;

/**
 * The _id is needed before the object is built, since the settings id and qn_url depend on it.
 * "Rose Studio" with an id that ends in "7f3a" gets the qn_url "rose-studio-7f3a". Repeating _id
 * after the spread keeps an explicit undefined from erasing it.
 */
export function newCompany(given: Given): Company {
  const _id = given._id ?? newId();
  return {
    company_type_name: EXTENDED_CREATIVE_TYPES_MAP[given.company_type]?.displayName ?? 'Other',
    other_company_type: null,
    bank_verification_status: 'no_bank',
    is_activated: true,
    user_permissions: [{user_id: given.owner_id, company_permission: 'super_admin'}],
    brand_color: '#5E30E3',
    icon_image: null,
    logo_image: null,
    cover_images: [],
    company_assets: [],
    project_types: optionsOf('project type', PROJECT_TYPES),
    lead_sources: optionsOf('lead source', LEAD_SOURCES),
    contact_forms: [],
    widget_requests: 0,
    workflow_automation_infos: [],
    company_settings: {_id: idOf(`settings of ${_id}`), share_team_members_calendar: false},
    qn_url: `${given.company_name.toLowerCase().replace(/[^a-z0-9]+/g, '-')}-${_id.slice(-4)}`,
    company_url_domain: null,
    company_url_prefixes: [],
    company_custom_domains: [],
    default_timezone: 'PDT',
    currency: 'USD',
    country: 'US',
    email: null,
    website_url: null,
    about: null,
    ...given,
    _id,
  };
}

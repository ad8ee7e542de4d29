/*
 * Stores the demo companies together with their stages and the studio's email templates. The
 * studio is the fully filled-in one, with members, forms, files, domains and settings, while the
 * other companies give a few fields and leave the rest to newCompany. Each company is put before
 * its stages are added. People and companies are linked through the shared ids, so the same owner
 * can appear in more than one company.
 */
import {instant} from '../days';
import {OWN_ORIGIN} from '../http/ownOrigin';
import {type Company, type ContactForm, companies} from '../records/companies';
import {type EmailTemplate, emailTemplates} from '../records/emailTemplates';
import type {Attachment} from '../records/images';
import {newCompany} from '../records/newCompany';
import {addStages} from '../records/stages';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {ids} from './ids';
import {imageOf} from './imageOf';

/**
 * The name supplies the id, the path and the file type. Encoding makes a space usable in the path,
 * so "Price list.pdf" becomes "Price%20list.pdf". The type is the part after the first dot, or an
 * empty string for a name without one, such as README; names here should have at most one dot.
 */
const assetOf = (asset_name: string, size: number): Attachment => ({
  _id: idOf(`asset ${asset_name}`),
  url: `${OWN_ORIGIN}/quillnest/raw/upload/${encodeURIComponent(asset_name)}`,
  asset_name,
  asset_type: 'document',
  file_type: asset_name.split('.')[1] ?? '',
  size,
});

/**
 * Forms count as published 90 days ago unless `others` says differently; the workshops form passes
 * null for that date, and the gift card form changes its flow type.
 */
const form = (title: string, website_views_count: number, others: Partial<ContactForm> = {}): ContactForm => ({
  _id: idOf(`contact form ${title}`),
  title,
  contact_form_flow_type: 'default',
  last_publish_timestamp: instant(-90),
  website_views_count,
  ...others,
});

/**
 * The text goes into the HTML unescaped, so it must already be valid there. The id depends on the
 * title and not on email_type, which lets two templates of type 'offer' exist side by side.
 */
const templateOf = (
  title: string,
  email_type: string,
  subject: string,
  text: string,
  file_attachments: Attachment[] = [],
): EmailTemplate => ({
  _id: idOf(`email template ${title}`),
  company_id: ids.studio,
  title,
  email_type,
  subject,
  html_body: `<p>Hello,</p><p>${text}</p>`,
  file_attachments,
  image_attachments: [],
});

/**
 * One object used both as an email attachment and in the studio's assets, so the id and path agree
 * in both places.
 */
const priceList = assetOf('Price list.pdf', 0.8);

const templates = [
  templateOf('Offer', 'offer', 'Your photos with Juniper Lane', 'Here is what we talked about.'),
  templateOf('Not available', 'decline', 'Your date is taken', 'I’m sorry, but I’m already booked that day.'),
  templateOf(
    'Thank you for your inquiry',
    'lead_thank_you',
    'Thank you for reaching out',
    'Tell me more about the day.',
  ),
  templateOf('Before the day', 'reminder', 'A few last questions', 'The day is near. Is everything still on track?'),
  templateOf('Price list', 'offer', 'Our prices', 'Here is what our photographs cost.', [priceList]),
];

/**
 * A function because the contact forms inside it hold dates relative to today. The owner is named
 * twice, as owner_id and again in the permissions, and the two should stay in step. Among the
 * cover images only the first carries the default icon mark; the other five are built from scene
 * names.
 */
const studio = (): Company =>
  newCompany({
    _id: ids.studio,
    company_name: 'Juniper Lane Studio',
    company_type: 'photographer',
    company_vertical: 'events',
    bank_verification_status: 'completed',
    owner_id: ids.owner,
    user_permissions: [
      {user_id: ids.owner, company_permission: 'super_admin'},
      {user_id: ids.admin, company_permission: 'super_admin'},
      {user_id: ids.member, company_permission: 'member'},
    ],
    brand_color: '#2F6F62',
    icon_image: {...imageOf('juniper/icon', 'Juniper Lane'), width: 400, height: 400},
    cover_images: [
      {...imageOf('juniper/default-icon', 'Default icon'), is_default_company_icon: true},
      ...['vineyard', 'lake', 'roses', 'lanterns', 'beach'].map(scene => imageOf(`juniper/${scene}`, scene)),
    ],
    company_assets: [priceList, assetOf('Timeline example.docx', 0.2), assetOf('README', 0.01)],
    contact_forms: [
      form('Weddings', 412),
      form('Families', 96),
      form('Workshops', 0, {last_publish_timestamp: null}),
      form('Gift card', 58, {contact_form_flow_type: 'gift_card'}),
    ],
    widget_requests: 23,
    workflow_automation_infos: [
      {
        automation_type: 'inquiry_reply_thank_you',
        is_automation_on: false,
        brochure_container_template_id: null,
        questionnaire_template_id: null,
      },
    ],
    company_settings: {_id: idOf('settings of the studio'), share_team_members_calendar: true},
    qn_url: 'juniper-lane',
    company_url_domain: 'juniperlane.example',
    company_url_prefixes: ['clients'],
    company_custom_domains: [{full_host_name: 'clients.juniperlane.example', validation_status: 'active'}],
    email: 'hello@juniperlane.example',
    website_url: 'https://juniperlane.example',
    about: 'Quiet, honest photographs of loud and happy days.',
  });

/**
 * Neither entry sets a date, so both can be built at load time. The first is the company that
 * sends the festival invoice in classicFiles.ts, and its owner there is the same person as here.
 * The second passes no permissions and leaves them to newCompany.
 */
const others = [
  newCompany({
    _id: ids.plannersOffice,
    company_name: 'Copper Beech Events',
    company_type: 'event_planner',
    owner_id: ids.birthday,
    user_permissions: [
      {user_id: ids.birthday, company_permission: 'super_admin'},
      {user_id: ids.temporary, company_permission: 'member'},
      {user_id: ids.expired, company_permission: 'member'},
    ],
  }),
  newCompany({
    _id: ids.freshBusiness,
    company_name: 'Noor Films',
    company_type: 'cinematography',
    owner_id: ids.new,
  }),
];

/**
 * Stores the studio first, then the owner's second company, then the companies run by other
 * people.
 */
export function seedCompanies(records: Records) {
  records.put(companies, studio());
  // The list mixes keys wrapped in underscores with a plain name, "Album design". The keys must
  // keep their exact spelling.
  addStages(records, ids.studio, [
    '_INQUIRY_',
    '_FOLLOW_UP_',
    '_MEETING_',
    '_PROPOSAL_SENT_',
    '_PROPOSAL_SIGNED_',
    '_CONTRACT_SIGNED_',
    '_RETAINER_PAID_',
    '_PLANNING_',
    'Album design',
    '_CLOSED_',
  ]);
  // These belong to the studio alone, as templateOf fixes company_id.
  for (const template of templates) records.put(emailTemplates, template);

  // Has the same owner as the studio, which gives that person two companies to switch between.
  records.put(
    companies,
    newCompany({
      _id: ids.paper,
      company_name: 'Harbor Paper',
      company_type: 'stationery',
      owner_id: ids.owner,
      brand_color: '#1F4E79',
    }),
  );
  // A shorter list than the studio's, with two plain names between the same first and last keys.
  addStages(records, ids.paper, ['_INQUIRY_', 'Design', 'At the printer', '_CLOSED_']);

  for (const company of others) {
    records.put(companies, company);
    // No list is passed, so the stages are whatever addStages uses by itself.
    addStages(records, company._id);
  }
}

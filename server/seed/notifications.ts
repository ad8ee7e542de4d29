/*
 * Fills the owner's notification list and stores the short links that open a project, a smart
 * file, a classic file and a payment. Small builders make the data of each row, mostly around one
 * client, and spread the caller's data last so a row can replace a default. The ids are calculated
 * from titles and names, so these texts have to match the ones used where the files, posts and
 * payments are created. seedNotifications turns the position of a row into its age and its read
 * state.
 */
import {day, instant} from '../days';
import {links} from '../records/links';
import {type Notification, notify} from '../records/notifications';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {classicFileId} from './classicFiles';
import {communityId, postId} from './community';
import {ids} from './ids';
import {projectId} from './projects';
import {smartFileId} from './smartFiles';

/**
 * The third element goes over the stored notification itself, not into its data. The row about
 * June Abara uses it to move to the other company.
 */
type Row = [type: string, data: Record<string, unknown>, details?: Partial<Notification>];

/**
 * The name is also the key of the id, so a changed spelling would point to another workspace.
 */
const inProject = (project_name: string) => ({project_name, workspace_id: projectId(project_name)});
const hollis = {
  client_name: 'Hollis Grant',
  full_name: 'Hollis Grant',
  first_name: 'Hollis',
  ...inProject('Hollis & June'),
};

/**
 * flow_id comes from the argument, while data may still replace the title shown. The
 * public_flow_submitted row does this: it keeps the id of Wedding collection but reads Wedding
 * inquiries.
 */
const flow = (flow_title: string, data: object = {}) => ({
  ...hollis,
  flow_id: smartFileId(flow_title),
  flow_title,
  ...data,
});
const classic = (file_title: string, data: object = {}) => ({
  ...hollis,
  file_id: classicFileId(file_title),
  file_title,
  ...data,
});

/**
 * The tip is a parameter because the list shows the same payment with a tip of 60 and with none.
 */
const flowPayment = (tip: number) =>
  flow('Wedding collection', {
    amount: 1200,
    tip,
    method_type: 'credit_card',
    payment_index: 1,
    payment_invoice: invoiceOf('Wedding collection 1'),
    count_description: '1 of 3',
  });

/**
 * Builds a short invoice number from the first six and the last four characters of the payment's
 * id. The prefix is the one paymentDue uses, so 'plan card' leads to the id of the payment that
 * the plan creates under that name.
 */
function invoiceOf(payment: string) {
  const id = idOf(`payment ${payment}`);
  return `${id.slice(0, 6)}-${id.slice(-4)}`;
}

const inquiry = (name: string, project: string, data: object = {}) => ({
  full_name: name,
  client_name: name,
  ...inProject(project),
  event: {event_name: project, event_date: day(75)},
  ...data,
});

/**
 * The spread is shallow, so this event replaces the whole event of inquiry and has to repeat its
 * name. A null date stays null, because the default of 75 days only applies when the argument is
 * left out.
 */
const hot = (hot_lead: object | null, event_date: string | null = day(75)) =>
  inquiry('Rosalind Achterberg', 'Rosewood Gala', {hot_lead, event: {event_name: 'Rosewood Gala', event_date}});

/**
 * Takes place in three days at 10:00. The rescheduled row passes all_day: true and keeps the start
 * time.
 */
const meeting = (data: object = {}) => ({
  ...hollis,
  id: idOf('meeting Venue walk-through'),
  title: 'Venue walk-through',
  all_day: false,
  date_start: day(3),
  date_time_start: instant(3, '10:00'),
  timezone: 'PDT',
  ...data,
});

/**
 * The text serves as both the wording and the key of the id, so changing it here alone would break
 * the reference to the post.
 */
const post = (looking_for: string) => ({
  opportunity_id: postId(looking_for),
  looking_for,
  location: 'San Francisco, CA',
});
const ownPost = post('A second photographer for Saturday');
const shoot = post('Styled shoot by the sea');

/**
 * Gives the name under several keys, because the community rows are spread together with a post.
 * For 'Wren Halloran' the first name becomes 'Wren'.
 */
const inCommunity = (full_name: string) => ({
  user_id: communityId(full_name),
  full_name,
  first_name: full_name.split(' ')[0],
  connection_full_name: full_name,
});
const wren = inCommunity('Wren Halloran');

/** The newest first. The first seven are unread, and one of these belongs to the owner's other business. */
const rows = (): Row[] => [
  ['new_inquiry', inquiry('Nadia Petrov', 'Nadia & Owen', {auto_suggestion: true})],
  ['new_feed_message', {...hollis, msg_text: 'The vineyard can open\nthe barn if it rains.'}],
  ['flow_payment_received', flowPayment(60)],
  ['new_hot_inquiry', hot({cvr: true, revenue: true, is_referral: false, budget: null})],
  ['project_task', {short_message: 'Call the vineyard about parking', ...inProject('Hollis & June')}],
  ['new_inquiry', {full_name: 'June Abara', ...inProject('Thank-you Cards for June')}, {company_id: ids.paper}],
  ['flow_countersign_ready', flow('Wedding collection', {missing_member_sign_data: [{full_name: 'Mara Lind'}]})],

  ['flow_payment_received', flowPayment(0)],
  ['new_hot_inquiry', hot({cvr: true, revenue: false, is_referral: true})],
  ['new_hot_inquiry', hot({cvr: false, revenue: true, budget: '$5,000'})],
  ['new_hot_inquiry', hot({cvr: true, revenue: false})],
  ['new_hot_inquiry', hot({cvr: false, revenue: true}, null)],
  ['new_hot_inquiry', hot(null)],
  ['new_inquiry', inquiry('Marco Castellano', 'Castellano Family Portraits')],
  ['flow_viewed', flow('Wedding collection')],
  ['flow_submitted', flow('Questions before the day')],
  ['flow_completed', flow('Wedding collection', {recompleted: false})],
  ['flow_completed', flow('Wedding collection', {recompleted: true})],
  ['flow_signature_collected', flow('Wedding collection', {client_signatures_left_count: 1})],
  ['flow_awaiting_countersign', flow('Wedding collection')],
  ['flow_contract_complete', flow('Wedding booking')],
  ['flow_service_selected', flow('Wedding collection', {message: 'Hollis Grant selected The whole day'})],
  ['flow_service_selection_changes', flow('Wedding collection', {message: 'Hollis Grant changed the selection'})],
  ['flow_automatically_created_by_selected_service', flow('Second photographer', {message: 'A file was made for you'})],
  ['public_flow_submitted', flow('Wedding collection', {flow_title: 'Wedding inquiries'})],
  ['session_scheduled', meeting()],
  ['session_rescheduled', meeting({all_day: true})],
  ['session_canceled', meeting()],
  [
    'payment_received',
    classic('Wedding invoice', {
      amount: 300,
      tip: 30,
      payment_index: 1,
      method_type: 'bank_account',
      allow_charged_instant_payout: true,
      payment_invoice: invoiceOf('plan card'),
    }),
  ],
  [
    'payment_received',
    classic('Wedding invoice', {
      amount: 300,
      tip: 30,
      payment_index: 2,
      method_type: 'credit_card',
      payment_invoice: invoiceOf('plan card'),
    }),
  ],
  ['brochure_package_selected', classic('Wedding brochure', {package_name: 'The whole day'})],
  ['agreement_signed', classic('Wedding contract')],
  ['questionnaire_submitted', classic('Your day')],
  ['proposal_viewed', classic('Wedding proposal')],
  ['general_task', {short_message: 'Order memory cards'}],
  ['network_connection_request', inCommunity('Saoirse Quill')],
  ['network_connection_approval', wren],
  ['hyper_relevant_opportunity', {...shoot, opportunity_type: 'collaboration', matching_type: 'florist'}],
  [
    'hyper_relevant_opportunity',
    {...shoot, opportunity_ids: [shoot.opportunity_id, postId('Two free dates in June')], matching_types: ['florist']},
  ],
  ['reader_comment_on_opportunity', {...ownPost, ...wren, comment: 'I am free and know the place!'}],
  ['author_comment_on_opportunity', {...shoot, ...wren}],
  ['connection_posted_opportunity', {...shoot, ...wren, opportunity_type: 'collaboration'}],
  ['year_in_review', {}],
  ['drone_landed', {message: 'Something that only a newer version of the app can show'}],
  [
    'new_feed_message',
    {full_name: 'Otto Graves', project_name: 'Graves Farewell', workspace_id: idOf('project that was deleted')},
  ],
];

/**
 * Has to equal the number of rows above the blank line in the list. A new unread row at the top
 * needs a higher number here, or the seventh one becomes read.
 */
const UNREAD = 7;

/**
 * The keys are part of the ids and tokens, so renaming one changes its link. The payment's id uses
 * the same text as paymentDue does for 'plan card'.
 */
const shortLinks = {
  project: {workspace_id: projectId('Hollis & June')},
  'smart file': {workspace_id: projectId('Hollis & June'), flow_id: smartFileId('Wedding collection')},
  'classic file': {workspace_id: projectId('Hollis & June'), file_id: classicFileId('Wedding invoice')},
  payment: {
    workspace_id: projectId('Hollis & June'),
    file_id: classicFileId('Wedding invoice'),
    payment_id: idOf('payment plan card'),
  },
};

export const linkId = (name: keyof typeof shortLinks) => idOf(`link ${name}`);
/**
 * Joins two ids and cuts the first 32 characters into groups of 8, 4, 4, 4 and 12, the shape of a
 * UUID. The final .* drops whatever follows. A joined text under 32 characters would not match and
 * would come back without dashes.
 */
export const linkToken = (name: keyof typeof shortLinks) =>
  `${idOf(name)}${linkId(name)}`.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*/, '$1-$2-$3-$4-$5');

export function seedNotifications(records: Records) {
  // rows is called here, not when the module loads, so the dates its builders calculate count from
  // the moment of seeding.
  rows().forEach(([type, mobile_data, details], index) => {
    // The first row is 1 hour old and each later one 5 hours older: index 1 gives 6 hours and
    // index 7 gives 36. This keeps the order of the list when it is sorted by time.
    const created_at = new Date(Date.now() - (index * 5 + 1) * 3_600_000).toISOString();
    // The details come last so they can replace any field, such as the company. A read
    // notification counts as seen at the moment it was created.
    notify(records, {
      _id: idOf(`notification ${index}`),
      user_id: ids.owner,
      company_id: ids.studio,
      type,
      created_at,
      seen: index >= UNREAD,
      seen_at: index >= UNREAD ? created_at : null,
      mobile_data,
      ...details,
    });
  });
  for (const [name, opens] of Object.entries(shortLinks)) {
    // Object.entries types its keys as plain strings, so the cast restores the names that linkId
    // and linkToken accept.
    const key = name as keyof typeof shortLinks;
    records.put(links, {_id: linkId(key), company_id: ids.studio, token: linkToken(key), opens});
  }
}

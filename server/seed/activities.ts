/*
 * Builds sample feed items that show a project's history, one for each kind of activity. The table
 * groups short tuples by object type, and small helpers add the person who acted. `allActivities`
 * flattens the table, spreads the rows over the past two months and fills in the project and the
 * flow. It only returns the items, so storing them is up to the caller.
 */
import {day, instant} from '../days';
import {type FeedItem, newFeedItem} from '../records/feedItems';
import {idOf} from '../storage/ids';
import {personId} from './contacts';
import {ids} from './ids';

const mara = {_id: ids.owner, full_name: 'Mara Lind'};
const hollis = {_id: personId('Hollis Grant'), full_name: 'Hollis Grant'};
const june = {_id: personId('June Abara'), full_name: 'June Abara'};

const payment = {
  index: 1,
  amount: 1200,
  tip_paid: 60,
  count_description: '1 of 3',
  total_payments_count: 3,
  payment_method_type: 'credit_card',
  refunded_amount: 200,
};
/**
 * The id follows from the text, so the same text must be used wherever this file is meant.
 */
const workspace_file = {_id: idOf('classic file Wedding invoice'), file_title: 'Wedding invoice'};

/**
 * The same meeting as in the seeded calendar: the id is made from "meeting" and its title there.
 * If the title, day or time changes in one place, the other has to follow.
 */
const calendar_item = {
  _id: idOf('meeting Venue walk-through'),
  title: 'Venue walk-through',
  description: 'Light, rain plan, family pictures',
  all_day: false,
  date_start: day(3),
  date_end: day(3),
  date_time_start: instant(3, '10:00'),
  date_time_end: instant(3, '11:00'),
  location: 'Juniper Hill Vineyard',
  timezone: 'America/Los_Angeles',
  type: 'in_person',
};

type Activity = [action_type: string, data: Record<string, unknown>];

/**
 * `data` comes after `user`, so an activity could name another person by passing its own `user`.
 */
const byClient = (action: string, data: object = {}): Activity => [action, {user: hollis, ...data}];
const byMember = (action: string, data: object = {}): Activity => [action, {user: mara, ...data}];
/**
 * Meetings name the member in two flat fields instead of a `user` object.
 */
const meeting = (action: string): Activity => [
  action,
  {calendar_item, performing_user_id: mara._id, performing_user_name: mara.full_name},
];

/** One of each activity that the app can describe, by the type of object that it is about. */
const activities: Record<string, Activity[]> = {
  couple_card: [
    byMember('added_user', {target: hollis}),
    byMember('assigned_user', {target: {_id: ids.member, full_name: 'Ines Ruiz'}}),
    byClient('pvl_request'),
  ],
  calendar_item: [meeting('meeting_scheduled'), meeting('meeting_updated'), meeting('meeting_canceled')],
  brochure: [
    byClient('selected_brochure_proposal', {
      selected_brochure_proposal: {title: 'The whole day', file_title: 'Wedding brochure'},
      proposal_created_id: idOf('classic file Wedding proposal'),
    }),
  ],
  questionnaire: [
    byClient('questionnaire_submitted', {
      on_object_id: idOf('classic file Your day'),
      questionnaire: {title: 'Your day', file_title: 'Your day'},
    }),
  ],
  signature: [byClient('signed', {workspace_file})],
  payment: [
    byClient('pending', {payment, workspace_file}),
    byClient('paid', {payment, workspace_file}),
    byMember('set_as_paid', {payment, workspace_file}),
    byMember('reminder_sent', {target: hollis, workspace_file}),
    byClient('partial_refund', {payment: {...payment, amount: 200, tip_paid: 0}, workspace_file}),
    byClient('refund', {payment, workspace_file}),
  ],
  workspace_file: [
    byClient('promotion_purchased', {
      on_object_id: workspace_file._id,
      amount: 100,
      value: 120,
      promo_name: 'Print voucher',
      voucher_code: 'NEST-2040',
      currency: 'USD',
      discount: 20,
      discount_type: 'absolute',
    }),
  ],
  flow: [
    byMember('flow_published'),
    byClient('flow_viewed'),
    byClient('flow_service_selected', {count: 2, price: 3600, item_title: 'The whole day', status: 'selected'}),
    byClient('flow_service_selection_changes', {count: 1, price: 2400, item_title: 'Half a day', status: 'changed'}),
    byClient('flow_signature_collected', {client_signatures_left_count: 1}),
    byClient('flow_countersign_ready', {missing_member_sign_data: [mara]}),
    byClient('flow_contract_complete'),
    byClient('flow_submitted'),
    byClient('flow_completed', {recompleted: false}),
    byClient('pending', {payment, payer: hollis}),
    byClient('paid', {payment, payer: hollis}),
    byMember('mark_as_paid', {payment, payer: june}),
    byMember('undo_mark_as_paid', {payment, payer: june}),
    byMember('refund', {payment, payer: hollis}),
    byMember('mark_as_refund', {payment, payer: hollis}),
    byMember('flow_deleted'),
  ],
  /** An activity that only a newer server knows, and no version of the app. */
  drone: [byMember('landed')],
};

export function allActivities(projectId: string, flow: {_id: string; title: string}): FeedItem[] {
  // The order of the table is kept, and it becomes the order in time below.
  const rows = Object.entries(activities).flatMap(([object_type, list]) =>
    list.map(([action_type, data]) => ({object_type, action_type, ...data})),
  );
  // Days run from 60 days ago towards today, and hours cycle from 9 to 16. With 33 rows, index 0
  // falls on day -60 at 9:15, index 1 on day -59 at 10:15, and index 32 on day -60 + 57 = -3 at
  // 9:15. Up to 59 rows, each gets a day of its own. The ids contain the object type because
  // "pending", "paid" and "refund" occur under both payments and flows; they don't contain the
  // project, so two projects would get the same ids. Fields of the row come last and replace the
  // defaults, as `on_object_id` does for the questionnaire.
  return rows.map((data, index) =>
    newFeedItem(projectId, {
      _id: idOf(`activity ${data.object_type} ${data.action_type}`),
      type: 'activity',
      sender_id: ids.owner,
      created_at: instant(-60 + Math.floor((index * 59) / rows.length), `${9 + (index % 8)}:15`),
      data: {
        on_object_id: data.object_type === 'flow' ? flow._id : projectId,
        title: flow.title,
        workspace: {_id: projectId},
        ...data,
      },
    }),
  );
}

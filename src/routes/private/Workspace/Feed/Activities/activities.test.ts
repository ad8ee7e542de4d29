/*
 * Checks the sentences that feed activities turn into, for classic files and meetings and for
 * smart files. The first group builds feed items through the entity manager, as their wording can
 * depend on stored users; the second passes the action and its params straight in. Both flatten
 * the pieces to plain text and compare it with the full sentence, so styles aren't covered. Tables
 * hold the cases, and each row runs as its own test.
 */
import {beforeEach, describe, expect, test} from 'vitest';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {NonRealmFeedItemManager} from '@/model/entities/NonRealmFeedItemManager';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {rootStore} from '@/stores/rootStore';
import {describeActivity} from './fileActivities';
import {describeFlowActivity} from './flowActivities';
import type {Params, Piece} from './Piece';

/**
 * An undefined piece, or one whose text is undefined, adds nothing, because join writes undefined
 * as empty text.
 */
const textOf = (pieces: Piece[]) => pieces.map(piece => (typeof piece === 'object' ? piece.text : piece)).join('');
/**
 * The id is made of the two types, so rows of the same kind share one, such as "payment paid". The
 * rows don't affect each other because the registry is cleared before each test. The on_object_id
 * of 'object' is what the brochure row expects back as its fileId. Fields in data come last and
 * can replace these defaults.
 */
const itemOf = (object_type: string, action_type: string, data: object) =>
  NonRealmFeedItemManager.instance.createOrUpdateEntityNew(undefined, {
    _id: `${object_type} ${action_type}`,
    type: 'activity',
    data: {object_type, action_type, on_object_id: 'object', ...data},
  }) as NonRealmFeedItem;

const user = {_id: 'u1', full_name: 'Ann Lee'};
/**
 * The tip is part of the sum shown: 1200 + 50.5 gives $1,250.50. Of the count description, the
 * sentences keep just the part before the slash, "2 of 3". The row that sets index to 1 and the
 * tip to null reads as a booking with a retainer of $1,200.
 */
const payment = {index: 2, amount: 1200, tip_paid: 50.5, count_description: '2 of 3 / Retainer'};
const workspace_file = {_id: 'file', file_title: 'Invoice'};
/**
 * With all_day false the sentence ends in the time, "at 3:00pm". The row that sets all_day to true
 * loses the time and shows the time zone after the date.
 */
const calendar_item = {title: 'Visit', all_day: false, date_start: '2024-03-05', date_time_start: '2024-03-05T15:00'};

// Runs before each row too. Clearing the registry removes users and items left by earlier tests,
// and 'me' becomes the signed-in member, whose own actions can read as "You".
beforeEach(() => {
  NonRealmModelRegistry.instance.clearAll();
  rootStore.userStore.setUserId('me');
});

describe('activities of classic files and meetings', () => {
  // A row holds the object type and action, the data, the expected sentence and, if needed, other
  // fields of the result. Two rows depend on performing_user_id: 'me' reads as "You", and 'gone',
  // which matches no stored user, reads as "Someone" although the default user in the data has a
  // name.
  test.each<[string, object, string, object?]>([
    ['payment paid', {payment}, 'Ann Lee paid $1,250.50 on Invoice (2 of 3)', {fileId: 'file'}],
    [
      'payment paid',
      {payment: {...payment, index: 1, tip_paid: null}},
      'Ann Lee booked and paid a retainer of $1,200 on Invoice (2 of 3)',
    ],
    ['payment set_as_paid', {payment}, 'Ann Lee marked a payment of $1,250.50 on Invoice as paid. Payment 2 of 3.'],
    ['payment paid', {payment, user: null}, 'Someone paid $1,250.50 on Invoice (2 of 3)'],
    [
      'payment pending',
      {payment: {amount: 10, payment_method_type: 'bank_account'}},
      'Ann Lee booked and paid a retainer of $10 on Invoice via Bank Transfer.\nYou will be notified when the payment is approved. ',
    ],
    [
      'payment pending',
      {payment: {amount: 10}},
      'Ann Lee booked and paid a retainer of $10 on Invoice.\nYou will be notified when the payment is approved. ',
    ],
    [
      'workspace_file promotion_purchased',
      {value: 120, amount: 100, discount: 10, discount_type: 'percent', voucher_code: 'N1'},
      "Ann Lee just bought a $120 gift card for $100 (a 10% discount)! When you're both ready, the gift card can be redeemed using the following code: N1",
    ],
    [
      'brochure selected_brochure_proposal',
      {selected_brochure_proposal: {file_title: 'Brochure'}},
      'A BROCHURE WAS SUBMITTED!\nAnn Lee has selected from Brochure',
      {fileId: 'object'},
    ],
    ['calendar_item meeting_updated', {calendar_item}, 'Visit rescheduled to Mar 5th 2024, at 3:00pm'],
    [
      'calendar_item meeting_canceled',
      {calendar_item: {...calendar_item, all_day: true, timezone: 'PDT'}, performing_user_id: 'me'},
      'You cancelled Visit on Mar 5th 2024 PDT',
    ],
    [
      'calendar_item meeting_canceled',
      {calendar_item, performing_user_id: 'gone'},
      'Someone cancelled Visit on Mar 5th 2024, at 3:00pm',
    ],
  ])('%s reads as a sentence', (kind, data, sentence, more = {}) => {
    // The types use underscores inside, so the single space splits a kind into exactly two parts.
    const [objectType, actionType] = kind.split(' ');
    // The row's data is spread last, so it can override the defaults. With user: null the name is
    // gone and the sentence starts with "Someone".
    const activity = describeActivity(itemOf(objectType, actionType, {user, workspace_file, ...data}));
    expect(textOf(activity.pieces)).toBe(sentence);
    // Compares just the fields that the row lists. A row without any falls back to an empty
    // object, which matches whatever else the activity holds.
    expect(activity).toMatchObject(more);
  });

  // The user must be stored inside the test, after the registry has been cleared. The activity
  // carries nothing but the id u2, so "Bo Kim" can come from nowhere else.
  test('a person without a name in the activity gets it from the model', () => {
    NonRealmUserManager.instance.createOrUpdateEntityNew(undefined, {_id: 'u2', full_name: 'Bo Kim'});
    const activity = describeActivity(
      itemOf('calendar_item', 'meeting_canceled', {calendar_item, performing_user_id: 'u2'}),
    );
    expect(textOf(activity.pieces)).toMatch(/^Bo Kim cancelled/);
  });
});

describe('activities of smart files', () => {
  const ann = {userId: 'u1', userFullName: 'Ann Lee', title: 'Offer'};
  // Has the id of the signed-in member and also a name, to show which actions use it. Viewing
  // reads "Mara Lind viewed", while deleting, paying and refunding read "You".
  const me = {...ann, userId: 'me', userFullName: 'Mara Lind'};
  // The payer is named in the refund sentence, not in the paid ones, which start with the acting
  // user. A bank account reads as "via ACH", and cash adds no method.
  const money = {paymentAmount: '1000', paymentMethod: 'bank_account', payerFullName: 'Bo Kim'};

  // The values are text, so '0' and 'false' count as true in a plain check; the rows with them
  // expect no gratuity and no "recompleted". A refund without refundedAmount shows the full
  // payment of $1000. The list of missing signers isn't text, hence the cast to never. The last
  // row expects an empty sentence for flow_landed.
  test.each<[string, Params, string, object?]>([
    ['flow_viewed', me, 'Mara Lind viewed Offer'],
    ['flow_viewed', {title: 'Offer'}, 'Someone viewed Offer'],
    ['flow_deleted', me, 'You deleted Offer', {isPrivate: true}],
    ['flow_completed', {...ann, recompleted: 'false'}, 'Ann Lee completed Offer', {hasCard: true}],
    ['flow_completed', {...ann, recompleted: 'true'}, 'Ann Lee recompleted Offer'],
    ['flow_contract_complete', ann, 'All required signatures have been collected on contract in Offer'],
    [
      'flow_countersign_ready',
      {...ann, missingMemberSignData: [{full_name: 'Bo'}, {full_name: 'Cy'}] as never},
      'Final required signature collected from Ann Lee in Offer. Now awaiting a countersignature from Bo, Cy.',
    ],
    ['paid', {...ann, ...money, gratuity: '0'}, 'Ann Lee paid $1000 via ACH for Offer'],
    [
      'paid',
      {...me, ...money, paymentMethod: 'cash', gratuity: '20', countDescription: '1 of 2'},
      'You paid $1000 and added $20 gratuity for Offer\n1 of 2',
    ],
    ['refund', {...me, ...money, refundedAmount: '200'}, 'You refunded $200 to Bo Kim from Offer'],
    ['refund', {...me, ...money}, 'You refunded $1000 to Bo Kim from Offer'],
    ['mark_as_refund', {...me, ...money, refundedAmount: '300'}, 'You marked $300 as refunded from Offer'],
    ['flow_landed', ann, ''],
  ])('%s reads as a sentence', (action, params, sentence, more = {}) => {
    // The last argument says whether the file is deleted. It stays false for the whole table, so
    // the titles there are bare.
    const activity = describeFlowActivity(action, params, false);
    expect(textOf(activity.pieces)).toBe(sentence);
    expect(activity).toMatchObject(more);
  });

  // Uses the same action as the first rows, so the "(Deleted)" after the title can come just from
  // the last argument.
  test('the title of a deleted file is marked as deleted', () => {
    expect(textOf(describeFlowActivity('flow_viewed', ann, true).pieces)).toBe('Ann Lee viewed Offer (Deleted)');
  });
});

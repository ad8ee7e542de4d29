/*
 * Tests how a smart file takes in partial records, and what the entity and the flow store show
 * afterwards. `upsert` sends its records to the same file, `f1`, so a second call within a test is
 * an update. The payment tests read the file back through `getFlowWithId`, because the payments
 * are in the store's record.
 */
import {beforeEach, describe, expect, test, vi} from 'vitest';
import {FirebaseController} from '@/core/FirebaseController';
import {getFlowWithId} from '@/model/controllers/flow/lookup';
import {reset} from '@/stores/reset';
import {rootStore} from '@/stores/rootStore';
import {NonRealmModelRegistry} from './base/NonRealmModelRegistry';
import type {RawRecord} from './base/RawRecord';
import {NonRealmAction} from './NonRealmAction';
import type {NonRealmFlow} from './NonRealmFlow';
import {NonRealmFlowsManager} from './NonRealmFlowsManager';

const upsert = (raw: RawRecord) =>
  NonRealmFlowsManager.instance.createOrUpdateEntityNew(undefined, {_id: 'f1', ...raw}) as NonRealmFlow;

// Both places must be emptied, because the registry and the store would each keep `f1` for the
// next test.
beforeEach(() => {
  NonRealmModelRegistry.instance.clearAll();
  reset(rootStore.flowStore);
});

// Two submitted pages of four are 50 %. An empty list of pages must give 0 and not NaN. A viewed
// file without submitted pages shows 5, even if the record has no pages.
test.each([
  {sent: {pages: [1, 2, 3, 4], pages_info: [{is_submitted: true}, {is_submitted: true}, {}]}, percent: 50},
  {sent: {pages: [], pages_info: null}, percent: 0},
  {sent: {pages: [1], status: 'viewed'}, percent: 5},
  {sent: {status: 'viewed'}, percent: 5},
])('with $sent, $percent % is done', ({sent, percent}) => {
  expect(upsert(sent).getProgressPercent()).toBe(percent);
});

// Only `v1` has a value, so 1 of 2 is filled. Leaving `questions` out keeps the counts, but null
// sets both to 0.
test('the counts do not change if a response has no questions', () => {
  const questions = [{connected_variable_id: 'v1'}, {connected_variable_id: 'v2'}];
  upsert({
    questions,
    variables: [
      {variable_id: 'v1', type: 'text', value: 'yes'},
      {variable_id: 'v2', type: 'text'},
    ],
  });
  expect(upsert({title: 'Offer'}).getQuestions()).toEqual({title: 'QUESTIONS', subtitle: '1 of 2'});
  expect(upsert({questions: null}).getQuestions().subtitle).toBe('0 of 0');
});

test('a response without a scheduled time clears it', () => {
  const at = '2030-05-01T10:00:00Z';
  expect(upsert({scheduled_to_be_sent: at}).scheduledToBeSent).toEqual(new Date(at));
  expect(getFlowWithId('f1', true)?.getScheduledToBeSent()).toEqual(new Date(at));
  expect(upsert({scheduled_to_be_sent: null}).scheduledToBeSent).toBeUndefined();
});

test('the store has the full record, and a file in a response is not marked as deleted', () => {
  // `smartFields` isn't in the next record and must survive it, while `invalid` must change to
  // false.
  rootStore.flowStore.createOrUpdate({id: 'f1', invalid: true, smartFields: []});
  upsert({
    first_published_at: 'x',
    actions: [
      {type: 'Contract', page_number: 2},
      {type: 'Invoice', page_number: 1},
    ],
  });
  expect(rootStore.flowStore.getFlowById('f1')).toMatchObject({invalid: false, smartFields: [], firstPublishedAt: 'x'});
  // The null list keeps the two earlier actions, which come back in page order and not as sent.
  const flow = upsert({actions: null});
  expect(flow.getActionsSorted()?.map(({type}) => type)).toEqual(['Invoice', 'Contract']);
});

test.each([
  {type: 'Invoice', status: 'in_progress', label: 'Invoice', progress: '(1 of 3)'},
  {type: 'Invoice', status: 'completed', label: 'Invoice', progress: ''},
  {type: 'Contract', status: 'in_progress', label: 'Contract', progress: '(0 of 2)'},
  {type: 'Contract', status: 'in_progress', label: 'Contract', progress: '', contract: {total_signatures: null}},
  {type: 'Services', status: 'in_progress', label: 'Services', progress: ''},
  {type: 'Scheduler', status: 'in_progress', label: 'Scheduler', progress: undefined},
  {type: 'Payment', status: 'in_progress', label: undefined, progress: undefined},
])('the action $type with the status $status shows "$label $progress"', ({type, status, label, progress, ...more}) => {
  const counts = {
    invoice: {payments_paid: 1, total_payments: 3},
    contract: {signatures_signed: 0, total_signatures: 2},
  };
  // `more` comes last, so the `contract` of a case replaces the default one as a whole.
  const action = new NonRealmAction({type, status, ...counts, ...more});
  expect([action.getTypePresentable(), action.getProgressText()]).toEqual([label, progress]);
});

describe('payments', () => {
  const variable = (invoice_id: string, more: object = {}) => ({
    variable_id: `v ${invoice_id}`,
    type: 'payment_variable',
    value: {invoice_id, payment_payer_name: 'Ada', ...more},
  });
  const view = (raw: RawRecord) => {
    upsert({project: {event_name: 'Ada & Lin'}, ...raw});
    return getFlowWithId('f1', true) as NonNullable<ReturnType<typeof getFlowWithId>>;
  };

  test('have an index, and a missing one is reported without the name of the payer', () => {
    const report = vi.spyOn(FirebaseController, 'firebaseRecordError').mockImplementation(() => {});
    // Payment `a` has the index 0, which isn't reported although it is shown as 1. The text
    // variable isn't a payment, so the total is 2.
    const flow = view({
      variables: [variable('a', {payment_index: 0}), variable('b', {_id: 'p2'}), {type: 'text', value: 'x'}],
    });
    expect(flow.getPaymentAndExtraDataById('a')).toMatchObject({
      paymentContainer: {paymentIndex: 1, totalPayments: 2},
      eventName: 'Ada & Lin',
      username: 'Ada',
    });
    expect(report).not.toHaveBeenCalled();
    // Two looks must give one report. The payments already reported are remembered in the module,
    // and `beforeEach` doesn't clear them.
    for (let look = 0; look < 2; look++) {
      expect(flow.getPaymentAndExtraDataById('b').paymentContainer.paymentIndex).toBe(1);
    }
    expect(report.mock.calls).toEqual([['MOBILE-3905, payment: p2 b']]);
  });

  test('of a recurring invoice have their own copies of the file as soon as these are set', () => {
    const flow = view({
      blocks: [{type: 'recurring_schedule_block', children: [1, 2, 3], recurring_schedule: 'monthly'}],
    });
    // The id `old` must give way to the id of the sent invoice, while the number and the amount
    // come from here.
    const own = {variableId: 'v', type: 'x', value: {invoiceId: 'old', recurringPaymentNumber: 2, amount: 80}};
    const blocks = {first: {type: 'text_block'}, second: {type: 'payment_block', connectedVariableId: 'v'}};
    flow.sentInvoices = [{invoiceId: 'r2', variables: [own], blocks, pages: [], status: 'paid'}];

    const again = getFlowWithId('f1');
    // The total is 1 for the one sent invoice. The container below says 3, the number of children
    // in the schedule block.
    expect([again?.isRecurring('r2'), again?.getTotalPayments()]).toEqual([true, 1]);
    expect(again?.getPaymentAndExtraDataById('r2').paymentContainer).toEqual({
      payment: {invoiceId: 'r2', recurringPaymentNumber: 2, amount: 80, status: 'paid', recurringSchedule: 'monthly'},
      paymentIndex: 2,
      totalPayments: 3,
    });
  });
});

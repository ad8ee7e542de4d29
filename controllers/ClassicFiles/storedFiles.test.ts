/*
 * Checks that changes to a classic file are reported truthfully when requests fail, responses get
 * lost or a colleague changes the same file. A test server drops or refuses the next matching
 * request, and the controllers then have to find out from the server what has happened. Tables
 * list the changes, each with its request path, the call and a check on the file. Changes that set
 * a value may be repeated, whereas those that add something must add exactly one. The file and the
 * company are loaded anew before each test.
 */
import {beforeEach, expect, test} from 'vitest';
import {PAYMENT_DATES} from '@/constants/AppConstants/PAYMENT_DATES';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {serverWithMember, watchNotices} from '@/model/testing';
import {classicFileId} from '@/server/seed/classicFiles';
import {createDraft} from './fileDetails';
import {updateFileExpirationSetting} from './fileExpiration';
import {discardDraft} from './fileSideScreens';
import {PayableController} from './PayableController';
import {dateRule, isSameDateRule} from './paymentRules';
import {refreshWorkspaceFile} from './storedFiles';

const server = serverWithMember();
const notices = watchNotices();
const FILE_ID = classicFileId('Engagement proposal');
const SENT_ID = classicFileId('Retainer invoice');
const CASH = {chargeDate: '2030-01-05', chargeDescription: 'cash', index: 1};
const {createNewCustomItem, createNewPackage, createPayment, deleteItem, deletePayment, markAsPaid} = PayableController;

const savedPackages = () => CompanyController.getConnectedCompany()?.vendorPackages ?? [];

/**
 * The tables below are built before this variable is set, so they hold functions that read it when
 * they run. The checks look at this same object after a change, which means that the stored file
 * has to be updated in place.
 */
let file: NonRealmWorkspaceFile;
beforeEach(async () => {
  await CompanyController.updateCurrentCompany();
  file = await refreshWorkspaceFile(FILE_ID);
  notices.clear();
});

/** Whether the change succeeded. Some functions return false if not, others reject. */
const isDone = (change: Promise<unknown>) =>
  change.then(
    response => response !== false && response !== undefined,
    () => false,
  );
/** The server makes the next change, but its response gets lost. */
const loseResponse = (path: string, method: string) =>
  server.dropNext(`workspace_files/*/${path}`, {method, drop: 'afterwards'});
/**
 * After a lost response, the controllers read the file to see whether the change was made.
 * Dropping that read as well leaves them without an answer, so the call has to fail.
 */
const keepFromReading = () => server.dropNext('workspace_files/*', {method: 'GET'});

const smartDate = (relevance: 'before' | 'after') =>
  PayableController.updatePaymentDate(FILE_ID, file.getPayments()[0], {
    dueDateType: PAYMENT_DATES._SMART_DATE,
    date: {amount: 7, unitType: 'day', relevance},
  });
/**
 * `isDone` takes `undefined` for a failure, so a call that resolves is turned into `true`.
 */
const setPeriod = (period: string) => updateFileExpirationSetting(FILE_ID, period).then(() => true);

/** Changes that set a value, so that sending them twice does no harm. */
const SETTINGS = [
  {
    what: 'a discount',
    path: 'proposal',
    change: () => PayableController.updateDiscount(FILE_ID, {discount: '10', discountType: 'relative'}),
    // The file costs 450 without a discount, so 10 % off leaves 450 - 45 = 405.
    hasHappened: () => file.getTotalPrice() === 405,
  },
  {
    what: 'a removed discount',
    path: 'proposal',
    // Sets a discount first, which brings the total down to 400. Otherwise the check for 450 would
    // hold before the change was made.
    prepare: () => PayableController.updateDiscount(FILE_ID, {discount: 50, discountType: 'absolute'}),
    change: () => PayableController.updateDiscount(FILE_ID, {discount: null, discountType: 'absolute'}),
    hasHappened: () => file.getTotalPrice() === 450,
  },
  {
    what: 'a tax',
    path: 'proposal',
    change: () => PayableController.updateTax(FILE_ID, {tax: '50', taxType: 'absolute'}),
    hasHappened: () => file.vendorProposal?.tax === 50,
  },
  {
    what: 'a payment method',
    path: 'accepted_payment_method',
    change: () => PayableController.updatePaymentMethodSettings(FILE_ID, 'bank_account'),
    hasHappened: () => file.acceptedPaymentMethod === 'bank_account',
  },
  {
    what: 'a gratuity',
    path: 'allow_gratuity',
    change: () => PayableController.updateGratuitySettings(FILE_ID, true),
    hasHappened: () => file.allowGratuity === true,
  },
  {
    what: 'auto-pay',
    path: 'update_auto_payment',
    change: () => PayableController.updateAutoPaymentSettings(FILE_ID, true).then(() => true),
    hasHappened: () => file.isAutoPaymentEnabled(),
  },
  {
    what: 'a due date',
    path: 'payments/*',
    // Starts from the opposite direction, so that "after" can only come from the tested change.
    prepare: () => smartDate('before'),
    change: () => smartDate('after'),
    hasHappened: () => file.getPayments()[0].dateCalcInfo?.calcOperatorType === 'after',
  },
  {
    what: 'an expiration',
    path: 'auto_expiration',
    // The period decides which request is sent: this one goes to `auto_expiration`, while "now" in
    // the next row goes to `block`.
    change: () => setPeriod('two_weeks'),
    hasHappened: () => file.getAutoExpirationPeriodSelected() === 'two_weeks',
  },
  {what: 'an expired file', path: 'block', change: () => setPeriod('now'), hasHappened: () => file.isFileCanceled()},
].map(row => ({...row, method: 'PUT'}));

/**
 * The added rows take part only in the test of lost responses. The test of refused requests uses
 * `SETTINGS` alone.
 */
const CHANGES = [
  ...SETTINGS,
  {
    what: 'a payment marked as paid',
    path: 'payments/*',
    method: 'PUT',
    change: () => markAsPaid(file, file.getPayments()[0], CASH),
    hasHappened: () => file.getPayments()[0].isStatusPaid(),
  },
  {
    what: 'a deleted payment',
    path: 'payments/*',
    method: 'DELETE',
    // The file has two payments. The id is looked up again at the second attempt, when the stored
    // file still lists the deleted payment first. If the other payment were deleted instead, none
    // would be left and the check for 1 would fail.
    change: () => deletePayment({fileId: FILE_ID, paymentId: file.getPayments()[0].id}),
    hasHappened: () => file.getNumberOfPayments() === 1,
  },
  {
    what: 'a deleted item',
    path: 'proposal/services/*',
    method: 'DELETE',
    change: () =>
      deleteItem({type: 'single.item', fileId: FILE_ID, serviceId: file.getItemAtPosition(0)?.id ?? 'none'}),
    hasHappened: () => file.getNumberOfItems() === 0,
  },
  {
    what: 'a discarded draft',
    path: 'draft',
    method: 'DELETE',
    async prepare() {
      // This row needs a file that has been sent, so it replaces the shared variable. `change` and
      // `hasHappened` then look at the same file, and `beforeEach` restores the usual one.
      file = await refreshWorkspaceFile(SENT_ID);
      await createDraft(file.id);
    },
    change: () => discardDraft(file),
    hasHappened: () => !file.canDiscardDraft(),
  },
];

test.each(
  CHANGES.flatMap(row => [
    {...row, when: 'at once'},
    {...row, when: 'at the next attempt'},
  ]),
)(
  'after a lost response, $what is reported as saved $when',
  async ({path, method, prepare, change, hasHappened, when}) => {
    // Has to run before the response is set to get lost: some preparations send a request to the
    // same path and would use up the drop.
    await prepare?.();
    await loseResponse(path, method);
    if (when === 'at the next attempt') {
      // The change is on the server now, but the call can't know and reports a failure. The call
      // below then has to recognize the change as already made instead of failing or repeating it
      // harmfully.
      await keepFromReading();
      expect(await isDone(change())).toBe(false);
    }
    expect([await isDone(change()), hasHappened()]).toEqual([true, true]);
  },
);

test.each(SETTINGS)('$what is not saved if the server refuses it or the request gets lost', async row => {
  const {path, method, prepare, change, hasHappened} = row;
  await prepare?.();
  // Covers three calls in a row. The server refuses the first, the second never reaches it, and
  // neither may leave a trace in the stored file. The third goes through, which shows that the
  // failures before don't block it.
  await server.failNext(`workspace_files/*/${path}`, 400, {method});
  expect([await isDone(change()), hasHappened()]).toEqual([false, false]);
  await server.dropNext(`workspace_files/*/${path}`, {method});
  expect([await isDone(change()), hasHappened()]).toEqual([false, false]);
  expect([await isDone(change()), hasHappened()]).toEqual([true, true]);
});

test.each([
  {
    what: 'auto-pay',
    path: 'update_auto_payment',
    set: (isOn: boolean) => PayableController.updateAutoPaymentSettings(FILE_ID, isOn),
    isSet: () => file.isAutoPaymentEnabled(),
  },
  {
    what: 'an expired file',
    path: 'block',
    set: (isOn: boolean) => setPeriod(isOn ? 'now' : 'never'),
    isSet: () => file.isFileCanceled(),
  },
])(
  '$what is off after the member has switched it on and off, also if the first response got lost',
  async ({path, set, isSet}) => {
    await loseResponse(path, 'PUT');
    await keepFromReading();
    // The second call starts before the first has finished, as with two quick taps. The order has
    // to hold even though the first may reject, hence `allSettled`.
    await Promise.allSettled([set(true), set(false)]);
    // Reads the file again, so that the check sees the state on the server and not just what the
    // app believes.
    await refreshWorkspaceFile(FILE_ID);
    expect(isSet()).toBe(false);
  },
);

const AFTER = dateRule({
  dueDateType: PAYMENT_DATES._SMART_DATE,
  date: {amount: '7', unitType: 'day', relevance: 'after'},
});
/**
 * The rows below vary these settings. A value of 7 counts as "7", and an extra or a missing
 * setting does not make a rule different. Another direction, another related value, an absolute
 * date or no rule at all does.
 */
const HELD = {
  calcType: 'relative',
  calcOperatorType: 'after',
  dateUnitType: 'day',
  relatedValueType: 'event_date',
} as const;
test.each([
  {held: {...HELD, value: '7'}, isSame: true},
  {held: {...HELD, value: 7 as unknown as string, calcTypeCd: 2}, isSame: true},
  {held: {calcType: 'relative', value: '7'}, isSame: true},
  {held: {...HELD, value: '7', calcOperatorType: 'before'} as const, isSame: false},
  {held: {...HELD, value: '7', relatedValueType: 'invoice'}, isSame: false},
  {held: {calcType: 'absolute', value: '2030-01-05'}, isSame: false},
  {held: undefined, isSame: false},
])('a payment due by $held is due 7 days after the project: $isSame', ({held, isSame}) => {
  expect(isSameDateRule(AFTER, held)).toBe(isSame);
});

test.each([
  {
    what: 'items',
    path: 'proposal/services*',
    add: () => createNewCustomItem(FILE_ID),
    count: () => file.getNumberOfItems(),
  },
  {
    what: 'packages',
    path: 'proposal/packages/*',
    add: () => createNewPackage(FILE_ID, savedPackages()[0].id),
    count: () => file.getNumberOfPackages(),
  },
  {what: 'payments', path: 'payments', add: () => createPayment(FILE_ID), count: () => file.getNumberOfPayments()},
])('each request adds one of the $what, also if a response gets lost', async ({path, add, count}) => {
  const before = count();
  // Makes one call per argument, in order, and expects it to succeed or fail as stated. The result
  // is the growth since the start of the test, not since the last call, so the expected numbers
  // keep rising.
  const addedBy = async (...tries: boolean[]) => {
    for (const isFine of tries) expect(await isDone(add())).toBe(isFine);
    await refreshWorkspaceFile(FILE_ID);
    return count() - before;
  };
  expect(await addedBy(true, true)).toBe(2);
  await loseResponse(path, 'POST');
  expect(await addedBy(true)).toBe(3);
  await loseResponse(path, 'POST');
  await keepFromReading();
  // The call fails, yet the item is on the server, so the count goes from 3 to 4. `addedBy` then
  // reads the file, which is how the member gets to see it.
  expect(await addedBy(false)).toBe(4);
  expect(await addedBy(true)).toBe(5); // the member has seen the one before, so this call adds another

  await loseResponse(path, 'POST');
  await keepFromReading();
  // Unlike above, the file is not read between the two calls. The second one therefore has to find
  // what the first has added and must not add another: two calls, but only 6 in total.
  for (const isFine of [false, true]) expect(await isDone(add())).toBe(isFine);
  expect(await addedBy()).toBe(6);
  await server.dropNext(`workspace_files/*/${path}`, {method: 'POST'}); // the request never reaches the server
  // The first call adds nothing, as its request was lost on the way. The second has to send a new
  // one, which makes 7.
  expect(await addedBy(false, true)).toBe(7);
});

test('a colleague’s change is not mistaken for the change that the member has requested', async () => {
  const colleague = await server.signIn('member');
  const [payment] = file.getPayments();
  // The app has not heard of this change yet: its stored payment still counts as unpaid when the
  // member marks it.
  await colleague.put(`workspace_files/${FILE_ID}/payments/${payment.id}`, {
    is_paid: true,
    charge_description: 'check',
  });
  // The payment is paid, as the member wanted, but by check instead of cash. Looking only at the
  // paid state would report a success for details that were never saved.
  expect(await markAsPaid(file, payment, CASH)).toBe(false);
  const {text, onRetry} = notices.shown.at(-1) ?? {};
  // The notice offers no retry.
  expect([text, onRetry]).toEqual(['Failed marking payment as paid', undefined]);
  expect(payment.getPaymentDescription()).toBe('check');

  await colleague.post(`workspace_files/${FILE_ID}/payments`);
  // The refusal comes right after the colleague has added a payment. A new payment on the file is
  // thus no proof that the member's own request was carried out.
  await server.failNext(`workspace_files/${FILE_ID}/payments`, 409);
  expect(await isDone(createPayment(FILE_ID))).toBe(false);

  const [wanted, other] = savedPackages();
  await colleague.post(`workspace_files/${FILE_ID}/proposal/packages/${other.id}`);
  // The file does get a new package, but the colleague's. To count as the member's, it has to be
  // the requested one.
  await server.dropNext(`workspace_files/${FILE_ID}/proposal/packages/${wanted.id}`);
  expect(await isDone(createNewPackage(FILE_ID, wanted.id))).toBe(false);

  const sent = await refreshWorkspaceFile(SENT_ID);
  await createDraft(SENT_ID);
  const recipients_ids = sent.users?.map(({id}) => id);
  // Sending the file uses up the draft. Afterwards there is none, just as after discarding it, but
  // the changes went out to the recipients. The member must hear that nothing was discarded.
  await colleague.runTask('send_file', {file_id: SENT_ID, recipients_ids, email: {subject: 'New', html_body: ''}});
  expect(await discardDraft(sent)).toBe(false);
  expect(notices.texts().at(-1)).toBe('This file has no draft to discard.');
});

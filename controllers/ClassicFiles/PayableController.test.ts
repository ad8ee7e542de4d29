/*
 * Runs the pricing calls of a classic file against a test server. A freshly loaded file comes
 * before each test, and the tests then keep hold of its payments and items: the expectations read
 * those same objects after a save, so a save has to update them in place. Where the order of
 * requests matters, the server is told beforehand to delay or fail the next request to one path. A
 * second signed-in member plays the colleague who changes the same file.
 */
import {beforeEach, expect, test} from 'vitest';
import {PAYMENT_DATES} from '@/constants/AppConstants/PAYMENT_DATES';
import {serverWithMember, watchNotices} from '@/model/testing';
import {classicFileId} from '@/server/seed/classicFiles';
import {discardDraft} from './fileSideScreens';
import {PayableController} from './PayableController';
import {type EditedPackage, packagePrice} from './pricingEdits';
import {refreshWorkspaceFile} from './storedFiles';

const server = serverWithMember();
const notices = watchNotices();
const FILE_ID = classicFileId('Engagement proposal');
/**
 * The delays, failures and colleague's requests below are tied to a path, so this must match the
 * path that the tested call uses. Otherwise the delay or failure would not meet it.
 */
const path = (rest: string) => `workspace_files/${FILE_ID}/${rest}`;

let file: Awaited<ReturnType<typeof refreshWorkspaceFile>>;
beforeEach(async () => {
  // Loading comes first and clearing second, so that a notice raised while loading does not count
  // in the test.
  file = await refreshWorkspaceFile(FILE_ID);
  notices.clear();
});

// In the first row no unit price is stored, so the base price of 100 becomes it: 3 × 100 = 300,
// and the unit price is sent along. A comma before three digits groups thousands, so 2 × 1250.50 =
// 2501. Before two digits it is a decimal comma, so 3 × 19.99 = 59.97. A new title changes no
// price and sends no price field.
test.each<{edited: EditedPackage; stored: object; sent: object}>([
  {edited: {quantity: '3'}, stored: {basePrice: 100}, sent: {base_price: 300, price_per_unit: 100}},
  {edited: {quantity: '2.5'}, stored: {pricePerUnit: 100, quantity: 1}, sent: {base_price: 250}},
  {edited: {quantity: '2', pricePerUnit: '$1,250.50'}, stored: {pricePerUnit: 100}, sent: {base_price: 2501}},
  {edited: {pricePerUnit: '19,99'}, stored: {quantity: 3}, sent: {base_price: 59.97}},
  {edited: {title: 'Gold'}, stored: {basePrice: 100}, sent: {}},
])('a package of $stored with $edited costs $sent', ({edited, stored, sent}) => {
  expect(packagePrice(edited, stored)).toEqual(sent);
});

test('after several quick changes of a payment, the newest amount and date are saved', async () => {
  const [payment] = file.getPayments();
  const {updatePayment, updatePaymentDate} = PayableController;
  // The first request is held back, so the two later changes are made while it is still running.
  // Without the delay the test could pass by luck.
  await server.delayNext(path(`payments/${payment.id}`), 300);
  await Promise.all([
    updatePayment({fileId: FILE_ID, entity: payment, edited: {grandTotal: '120'}}),
    updatePayment({fileId: FILE_ID, entity: payment, edited: {grandTotal: '1,130'}}),
    updatePaymentDate(FILE_ID, payment, {dueDateType: PAYMENT_DATES._CUSTOM_DATE, date: '2040-05-01'}),
  ]);
  // The date change comes last but must not bring back an older amount: 1130 and the new date both
  // stay.
  expect(payment).toMatchObject({grandTotal: 1130, dateCalcInfo: {calcType: 'absolute', value: '2040-05-01'}});
  // This checks the local day. `new Date('2040-05-01')` would mean midnight UTC, which is still
  // April 30 in time zones west of it.
  expect(payment.dueDate?.getDate()).toBe(1);
});

test('a failed change does not stop the changes that wait behind it', async () => {
  const [payment] = file.getPayments();
  const save = (grandTotal: string) =>
    PayableController.updatePayment({fileId: FILE_ID, entity: payment, edited: {grandTotal}});
  await server.failNext(path(`payments/${payment.id}`));
  // Both saves start before the first one fails. `Promise.all` would reject at that failure,
  // without waiting for the second save.
  const [failed] = await Promise.allSettled([save('80'), save('90')]);
  expect(failed.status).toBe('rejected');
  expect(payment.grandTotal).toBe(90);
  // An empty amount resolves to `false` rather than rejecting.
  expect(await save('')).toBe(false);
});

test('only edited fields are saved, so that a colleague’s changes to other fields stay', async () => {
  const colleague = await server.signIn('member');
  const {updateService, updatePayment, updatePaymentDate} = PayableController;
  const [first, second] = file.getPayments();
  const item = file.getItemAtPosition(0);
  if (!item) throw new Error('no item');
  const dueOn = (value: string) => ({calc_type: 'absolute', value});
  // The colleague saves after the file was loaded, so `item`, `first` and `second` still hold the
  // old values when the member's changes start.
  await colleague.put(path(`proposal/services/${item.id}`), {price_per_unit: 600});
  await colleague.put(path(`payments/${first.id}`), {amount_calc_info: {value: 70}});
  await colleague.put(path(`payments/${second.id}`), {date_calc_info: dueOn('2041-01-02')});

  // The price passed here is the outdated 450, yet the item must end up at 600. With just the name
  // edited, the price must stay out of the request.
  await updateService({fileId: FILE_ID, entity: item, edited: {name: 'Long session'}, price: 450});
  await updatePaymentDate(FILE_ID, first, {dueDateType: PAYMENT_DATES._CUSTOM_DATE, date: '2040-05-01'});
  await updatePayment({fileId: FILE_ID, entity: second, edited: {grandTotal: '80'}});
  expect(item).toMatchObject({name: 'Long session', price: 600});
  // The 70 was never loaded by this member before the save, so it reaches the payment with the
  // answer to the date change.
  expect(first).toMatchObject({grandTotal: 70, dateCalcInfo: {value: '2040-05-01'}});
  expect(second).toMatchObject({grandTotal: 80, dateCalcInfo: {value: '2041-01-02'}});
});

test('items are added, renamed with their price, and deleted', async () => {
  const {createNewCustomItem, updateService, deleteItem} = PayableController;
  // Positions start at 0, so the old count is the position of the item that is added at the end.
  const count = file.getNumberOfItems();
  await createNewCustomItem(FILE_ID);
  const item = file.getItemAtPosition(count);
  if (!item) throw new Error('no new item');
  const edited = {name: 'Prints', quantity: '2', pricePerUnit: '12,50'};
  // 2 × 12.50 = 25, the price that is passed. The result `true` means that something was saved,
  // and the empty edit after it gives `false`.
  expect(await updateService({fileId: FILE_ID, entity: item, edited, price: 25})).toBe(true);
  expect(await updateService({fileId: FILE_ID, entity: item, edited: {}, price: 25})).toBe(false);
  expect(item).toMatchObject({name: 'Prints', price: 25, quantity: 2});
  await deleteItem({type: 'single.item', fileId: FILE_ID, serviceId: item.id});
  expect(file.getNumberOfItems()).toBe(count);
});

test('a member marks a payment as paid, and can try again after a failure', async () => {
  const [payment] = file.getPayments();
  const paid = {chargeDate: '2030-01-05', chargeDescription: 'cash', index: 1};
  // Unlike `updatePayment`, which rejects, `markAsPaid` turns the failure into a notice and the
  // result `false`.
  await server.failNext(path(`payments/${payment.id}`));
  expect(await PayableController.markAsPaid(file, payment, paid)).toBe(false);
  expect(notices.texts().at(-1)).toBe('Failed marking payment as paid');
  expect(await PayableController.markAsPaid(file, payment, paid)).toBe(true);
  expect(notices.texts().at(-1)).toBe(`$${payment.amount} marked as paid`);
  expect(payment.isStatusPaid()).toBe(true);
});

test('a payment is marked as paid with the amount that the client was sent, and a draft with a paid payment cannot be discarded', async () => {
  // The client was sent a payment of $1,200.
  const dinner = await refreshWorkspaceFile(classicFileId('Dinner proposal'));
  const [payment] = dinner.getPayments();
  const paid = {chargeDate: '2030-01-05', chargeDescription: 'cash', index: 1};
  await PayableController.updatePayment({fileId: dinner.id, entity: payment, edited: {grandTotal: '1500'}});
  // The edit raises the total to 1500, while the asked total stays at the 1200 that the client
  // knows.
  expect([payment.grandTotal, payment.getAskedTotal()]).toEqual([1500, 1200]);
  await PayableController.markAsPaid(dinner, payment, paid);
  // The whole list is compared, so the edit before must not have raised a notice of its own.
  expect(notices.texts()).toEqual(['Marking $1200 as paid...', '$1200 marked as paid']);

  await PayableController.createPayment(dinner.id);
  // The file starts with two payments, so the new one is at index 2.
  const added = dinner.getPayments()[2];
  await PayableController.updatePayment({fileId: dinner.id, entity: added, edited: {grandTotal: '100'}});
  await PayableController.markAsPaid(dinner, added, paid);
  expect(await discardDraft(dinner)).toBe(false);
  expect(notices.texts().at(-1)).toBe('A payment has been made on this version. Undo it first.');
});

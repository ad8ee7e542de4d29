/*
 * Checks that the data given to the payment sheet leads to the right payment, for smart files and
 * classic files. Each test opens the sheet through `PaymentViewActions`, catches the data that
 * would go to the overlay, and then loads and searches with it. Failed requests, deleted files and
 * unknown payments are told apart.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {PaymentViewActions} from '@/controllers/ClassicFiles/PaymentViewActions';
import {serverWithMember} from '@/model/testing';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {classicFileId} from '@/server/seed/classicFiles';
import {smartFileId} from '@/server/seed/smartFiles';
import {idOf} from '@/server/storage/ids';
import {findPayment, type PaymentData} from './receivedPayment';

const server = serverWithMember();

let data: PaymentData;
beforeEach(() => {
  // No overlay is shown. The mock keeps the `data` prop of the latest call, so a test must call
  // `showPayment` before it uses `data`.
  vi.spyOn(NavigationAdapter, 'showOverlay').mockImplementation(async ({component}) => {
    data = (component.passProps as {data: PaymentData}).data;
    return true;
  });
});

/**
 * The invoice is derived from the payment ID by joining its first 6 and last 4 characters:
 * "abcdefghijkl" gives "abcdef-ijkl".
 */
const invoiceOf = (name: string) => idOf(`payment ${name}`).replace(/^(.{6}).*(.{4})$/, '$1-$2');

test.each([
  {file: {flowId: smartFileId('Print order')}, name: 'deposit possible', place: [1, 4], amount: 800},
  {file: {fileId: classicFileId('Wedding invoice')}, name: 'plan card', place: [5, 14], amount: 300},
])('the payment $name is found by its invoice, or by its own ID', async ({file, name, place, amount}) => {
  for (const named of [{paymentInvoice: invoiceOf(name)}, {paymentId: idOf(`payment ${name}`)}]) {
    await PaymentViewActions.showPayment({...file, ...named});
    await data.refreshPaymentData();
    const {item, invoice} = findPayment(data) ?? {};
    expect(invoice).toBe(invoiceOf(name));
    expect(item).toMatchObject({
      paymentContainer: {payment: {amount}, paymentIndex: place[0], totalPayments: place[1]},
      eventName: expect.any(String),
      username: 'Hollis Grant',
    });
  }
  // A path that ends in "undefined" would mean that an ID was missing when the request was built.
  const asked = (await server.requests()).map(({path}) => path);
  expect(asked.filter(path => path.endsWith('undefined'))).toEqual([]);
});

test("a payment that couldn't be loaded isn't treated as deleted", async () => {
  const flowId = smartFileId('Print order');
  await PaymentViewActions.showPayment({flowId, paymentInvoice: invoiceOf('deposit possible')});
  await server.failNext(`flows/${flowId}/payments/*`);
  // This failure must reject, so that the sheet doesn't take it for a payment that no longer
  // exists.
  await expect(data.refreshPaymentData()).rejects.toThrow();

  for (const deleted of [{flowId, paymentInvoice: 'deleted'}, {flowId: 'deleted'}]) {
    await PaymentViewActions.showPayment(deleted);
    await expect(data.refreshPaymentData()).rejects.toMatchObject({details: {code: 404}});
  }

  // Here the file loads without an error, and only the search finds no payment.
  await PaymentViewActions.showPayment({flowId, paymentId: 'of somebody else'});
  await data.refreshPaymentData();
  expect(findPayment(data)).toBeUndefined();
});

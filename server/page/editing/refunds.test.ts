/*
 * Checks how much a new payment asks for after the client's paid amount was partly refunded, with
 * price changes, refunds and publishing in different orders. The tests drive the editor through
 * named steps, where a plain number stands for a refund of that amount. They then read the payment
 * plan, the contract's list of payments or the stored variables. Money that is returned because
 * the price fell must not be asked for again, and a refund beyond that counts as a discount.
 */
import {expect, test} from 'vitest';
import {itemsOf} from '../../records/invoices';
import {smartFileId} from '../../seed/smartFiles';
import {demoEditor} from '../testing';

const demo = demoEditor();

/** The client of this file has paid $3,600 for the whole day. */
const TITLE = 'Wedding booking';

type Payment = {blockId: string; amount: number; remainedMaxCustom: number};

const read = async (active: boolean) => (await demo.owner.get(`m/flow/${smartFileId(TITLE)}`, {active})).body;

/**
 * Opens the file and returns the steps and readings that the tests combine. Blocks are looked up
 * again for each step, since earlier steps may have changed the file.
 */
function work() {
  const file = demo.open(TITLE);
  const blockOf = async (type: string) => (await file.view()).blocks.find(block => block.type === type);
  const setPrice = async (value: string, at = 0) => {
    const blockId = itemsOf(await blockOf('services_block'))[at]._id;
    await file.send('edit_text', {blockId, field: 'item_price', value});
  };
  const refund = async (amount_to_refund: number, expected_to_be_charged = false) => {
    // The first variable is the payment the client has made. Its id is read each time, from the
    // version that is active at that moment.
    const payment_id = (await read(true)).variables[0].value._id;
    const sent = {workspace_file_id: smartFileId(TITLE), payment_id, amount_to_refund, expected_to_be_charged};
    await demo.owner.runTask('refund_payment', sent);
  };
  const steps = {
    'an hour goes': () => setPrice('3,300'),
    'the hour comes back': () => setPrice('3,600'),
    publish: () => file.send('publish_after_share'),
    undo: () => file.send('edit_action', {action: 'undo'}),
    // Adds a second item for $480 and then a payment to cover it. The item name is sent in Base64,
    // and the price goes to index 1 because the whole day is at index 0.
    async album() {
      await file.send('invoice_services_create_new', {
        name: btoa('Album'),
        blockId: (await blockOf('services_block'))?.block_id,
      });
      await setPrice('480', 1);
      await file.send('create_payment_block');
    },
    payment: () => file.send('create_payment_block'),
    'all is owed again': () => refund(100, true),
  };
  return {
    async does(step: keyof typeof steps | number) {
      await (typeof step === 'number' ? refund(step) : steps[step]());
    },
    // Changes the file: it inserts the list of payments into the contract text, then reads the
    // amounts from the report.
    async recap() {
      const blockId = (await blockOf('contract_html_block'))?.block_id ?? '';
      await file.send('add_smart_field', {blockId, smartFieldType: 'block', name: 'payments_recap'});
      const {payments_recap} = (await file.view()).reports[blockId].recaps as Record<string, [string, string][]>;
      return payments_recap.map(([, amount]) => amount);
    },
    async plan() {
      const {reports} = await file.view();
      const {paymentBlocks, errorMessage} = reports[(await blockOf('payment_schedule_block'))?.block_id ?? ''];
      // Index 1 is the payment that a step added; index 0 is the one already paid.
      return {added: (paymentBlocks as Payment[])[1], errorMessage};
    },
  };
}

/** The new payment is set to `owed`. Members can raise it to `most`, if they want to take back a discount. */
type Row = {steps: Parameters<ReturnType<typeof work>['does']>[0][]; owed: number; most?: number};

// In each row, the highest amount is the total minus the money kept. With one hour less, the album
// makes the total 3,300 + 480 = 3,780; after a refund of 300, 3,300 is kept, so 480 is owed.
// Without a refund, 3,600 is kept and only 180 is owed. If 300 is refunded at the full price,
// 4,080 - 3,300 = 780 could be charged, but 300 of it was a discount, so 480 is suggested.
test.each<Row>([
  {steps: ['an hour goes', 'publish', 300, 'album'], owed: 480},
  {steps: ['an hour goes', 300, 'publish', 'album'], owed: 480},
  {steps: [300, 'an hour goes', 'publish', 'album'], owed: 480},
  {steps: ['an hour goes', 300, 'album'], owed: 480},
  {steps: ['an hour goes', 'publish', 'album', 300], owed: 480},
  {steps: ['an hour goes', 'publish', 100, 200, 'album'], owed: 480},
  {steps: ['an hour goes', 100, 200, 'publish', 'album'], owed: 480},
  {steps: ['an hour goes', 'publish', 300, 'the hour comes back', 'payment'], owed: 300},
  // The rest of an overpaid amount is subtracted.
  {steps: ['an hour goes', 'publish', 'album'], owed: 180},
  {steps: ['an hour goes', 'publish', 100, 'album'], owed: 280},
  // A discount is never charged again automatically.
  {steps: [300, 'album'], owed: 480, most: 780},
  {steps: [300, 'publish', 100, 'album'], owed: 480, most: 880},
  {steps: ['an hour goes', 300, 'undo', 'album'], owed: 480, most: 780},
  {steps: ['an hour goes', 'publish', 400, 'album'], owed: 480, most: 580},
  {steps: [100, 'an hour goes', 300, 'publish', 'album'], owed: 480, most: 580},
])('after $steps, the new payment is $owed', async ({steps, owed, most = owed}) => {
  const member = work();
  for (const step of steps) await member.does(step);
  expect(await member.plan()).toMatchObject({added: {amount: owed, remainedMaxCustom: most}, errorMessage: ''});
  await member.does('publish');
  // The first amount stays at 3,600 whatever was refunded, because the refund is kept apart from
  // the amount.
  expect((await read(true)).variables.map(({value}: {value: Payment}) => value.amount)).toEqual([3600, owed]);
});

test('a payment that is open again after a refund is no higher than the total', async () => {
  const member = work();
  // The last step refunds 100 and expects the client to pay again, which opens the payment.
  for (const step of ['an hour goes', 'publish', 300, 'all is owed again'] as const) await member.does(step);
  // The amount falls from 3,600 to the current total of 3,300, so the client isn't asked for the
  // hour that was removed.
  expect((await read(true)).variables).toMatchObject([{value: {amount: 3300, grand_total: 3300, is_paid: false}}]);
  await member.does('album');
  expect(await member.plan()).toMatchObject({added: {amount: 480}, errorMessage: ''});
});

test('the payments that a contract lists add up to the total', async () => {
  const member = work();
  for (const step of ['an hour goes', 300, 'album'] as const) await member.does(step);
  // The paid 3,600 is listed without the refunded 300, so the list gives 3,300 + 480 = 3,780, the
  // total with the album.
  expect(await member.recap()).toEqual(['$3,300.00', '$480.00']);
});

test('an item that is added after an older refund is charged in full', async () => {
  const member = work();
  for (const step of ['an hour goes', 'publish', 300] as const) await member.does(step);
  const {variables} = await read(true);
  // Recreates stored refund data that has no overpaid_amount. The amount owed must still come out
  // as 3,780 - 3,300 = 480.
  delete variables[0].value.refund_data.overpaid_amount;
  await demo.server.set('smart_file', smartFileId(TITLE), {variables});
  await member.does('album');
  expect(await member.plan()).toMatchObject({added: {amount: 480}, errorMessage: ''});
});

test('a signed contract still lists the original payment after a refund', async () => {
  const {blocks} = await demo.open(TITLE).view();
  const text = blocks.find(({type}) => type === 'contract_html_block');
  if (text) text.content = {html: '<div data-recap="payments_recap"></div>'};
  // Stored directly instead of through an edit, because an edit that changes the contract's text
  // would empty its signatures.
  await demo.server.set('smart_file', smartFileId(TITLE), {blocks});
  const member = work();
  for (const step of ['an hour goes', 'publish', 300] as const) await member.does(step);
  const {reports} = await demo.open(TITLE).view();
  // The price is now 3,300 and 300 was refunded, yet the contract keeps the 3,600 that was signed.
  const payments_recap = [[expect.any(String), '$3,600.00']];
  expect(reports[text?.block_id ?? '']).toMatchObject({recaps: {payments_recap}});
});

/*
 * Checks that payment plans and invoice totals stay consistent while members change prices, pay,
 * refund, delete and publish. A helper builds an invoice from item prices and payment amounts, and
 * returns short actions that address payments by position. Several tests run the same three steps
 * in every order, because the result must not depend on whether a refund, a lower price or
 * publishing came first.
 */
import {expect, test} from 'vitest';
import {itemsOf} from '../../records/invoices';
import {demoEditor} from '../testing';

const demo = demoEditor();

type Payment = {blockId: string; amount: number; remainedMaxCustom: number; dueDate: string};

/**
 * Creates one item per price and one payment per amount. The amounts should add up to the prices,
 * as the tests start from a plan without a fault.
 */
async function invoiceWith(prices: number[], amounts: number[]) {
  const file = demo.open('Untitled draft');
  const blockOf = async (type: string) => (await file.view()).blocks.find(block => block.type === type);
  const plan = async () => {
    const {reports} = await file.view();
    const {paymentBlocks, errorMessage} = reports[(await blockOf('payment_schedule_block'))?.block_id ?? ''];
    return {payments: paymentBlocks as Payment[], fault: errorMessage as string};
  };
  // Looked up at the time of use, because positions shift when a payment is deleted.
  const idOf = async (at: number) => (await plan()).payments[at].blockId;
  const settle = async (eventName: string, at: number, facts: object) =>
    file.ask(eventName, {
      paymentBlockId: await idOf(at),
      paymentData: {charge_date: 'Dec 7, 2025', charge_description: 'Cash', ...facts},
      origin: 'edit',
    });

  const member = {
    file,
    plan,
    amounts: async () => (await plan()).payments.map(({amount}) => amount),
    async price(at: number, value: number) {
      const blockId = itemsOf(await blockOf('services_block'))[at]._id;
      await file.send('edit_text', {blockId, field: 'item_price', value: String(value)});
    },
    async change(at: number, blockData: object) {
      return file.ask('update_payment_block', {blockId: await idOf(at), blockData});
    },
    // Returns the answer, so that a test can look for a refusal in it.
    ask: (at: number, fixed_amount: number) => member.change(at, {amount_calc_type: 'fixed', fixed_amount}),
    delete: async (at: number) => file.send('delete_block', {blockId: await idOf(at)}),
    pay: (at: number) => settle('mark_as_paid', at, {}),
    refund: (at: number, refunded_amount: number) => settle('mark_as_refunded', at, {refunded_amount}),
    publish: () => file.send('publish_after_share'),
    async discount(discount: number) {
      const block_id = (await blockOf('invoice_summary_block'))?.block_id;
      const invoice_summary = {discount, discount_type: 'absolute'};
      await file.send('update_invoice_appearance_summary_block', {block: {block_id, invoice_summary}});
    },
  };

  await file.send('create_invoice_block', {siblingId: 'root-page-1'});
  const blockId = (await blockOf('services_block'))?.block_id;
  for (const [index, price] of prices.entries()) {
    await file.send('invoice_services_create_new', {name: btoa(`No. ${index + 1}`), blockId});
    await member.price(index, price);
  }
  // Skips the first amount, since a new invoice already contains one payment.
  for (const _ of amounts.slice(1)) await file.send('create_payment_block');
  // Amounts are set once all payments exist, because adding a payment can divide an open one:
  // 2,000 becomes 1,000 and 1,000 in a test below.
  for (const [at, amount] of amounts.entries()) await member.ask(at, amount);
  return member;
}

/**
 * All six orders of the three steps.
 */
const orders = [
  ['refund', 'lower', 'publish'],
  ['refund', 'publish', 'lower'],
  ['lower', 'refund', 'publish'],
  ['lower', 'publish', 'refund'],
  ['publish', 'refund', 'lower'],
  ['publish', 'lower', 'refund'],
] as const;

test.each(orders)("a refunded deposit isn't subtracted from the open payment: %s, %s, %s", async (...steps) => {
  const member = await invoiceWith([1000, 4000], [2000, 1000, 2000]);
  // The last payment has no fixed amount, so it follows the total when the price falls.
  await member.change(2, {amount_calc_type: 'divide_equally'});
  await member.publish();
  await member.pay(0);
  await member.pay(1);
  const does = {refund: () => member.refund(1, 750), lower: () => member.price(0, 250), publish: member.publish};
  for (const step of steps) await does[step]();
  // The total falls from 5,000 to 4,250 and 3,000 was paid, which leaves 1,250. As 750 of the paid
  // money was returned, up to 4,250 - 2,250 = 2,000 may be asked for.
  expect((await member.plan()).payments[2]).toMatchObject({amount: 1250, remainedMaxCustom: 2000});

  expect(await member.ask(2, 2000.01)).toHaveProperty('payment_action_error');
  await member.ask(2, 1999);
  // 1,999 is within the limit but matches neither case: 4,999 is not the total of 4,250, nor that
  // total plus the 750 refunded.
  expect((await member.plan()).fault).toBe('Payments add up to $4,999.00, but the total is $4,250.00.');
  await member.ask(2, 2000);
  await member.file.send('create_payment_block');
  // The 2,000 that is still open is shared equally with the new payment, while the paid ones keep
  // their amounts.
  expect(await member.amounts()).toEqual([2000, 1000, 1000, 1000]);
  await member.delete(3);
  await member.publish();
  await member.refund(0, 100); // a discount, which doesn't change the open payment
  expect(await member.plan()).toMatchObject({payments: [{}, {}, {amount: 2000}], fault: ''});
});

test.each(orders)(
  'the total may be lower than the payments by as much as was refunded: %s, %s, %s',
  async (...steps) => {
    // Items and payments both add up to 4,744.20. Removing the second item lowers the total by
    // 190.84, which the refund of 200 covers, so there is no fault.
    const member = await invoiceWith([4553.36, 190.84], [2000, 2744.2]);
    await member.publish();
    await member.pay(0);
    await member.pay(1);
    const does = {refund: () => member.refund(0, 200), lower: () => member.price(1, 0), publish: member.publish};
    for (const step of steps) await does[step]();
    expect((await member.plan()).fault).toBe('');
    await member.publish();
    await member.price(1, 190.84);
    // After publishing, 190.84 of the refund counts as returned for the removed item: 4,744.20 -
    // 190.84 = 4,553.36. When the item comes back, that part is missing from the plan.
    expect((await member.plan()).fault).toBe('Payments add up to $4,553.36, but the total is $4,744.20.');
  },
);

test('the payments have to match the total if less was refunded, or if one of them is open', async () => {
  const member = await invoiceWith([1000, 1000], [1000, 600, 400]);
  await member.publish();
  await member.pay(0);
  await member.pay(1);
  await member.refund(0, 200);
  await member.price(1, 900);
  // The refund of 200 would cover the difference of 100, but the third payment is still open and
  // could be lowered instead.
  expect((await member.plan()).fault).toBe('Payments add up to $2,000.00, but the total is $1,900.00.');
  await member.pay(2);
  // With everything paid, no payment can be adjusted, so the refund now explains the difference.
  expect((await member.plan()).fault).toBe('');
  await member.price(1, 799.99);
  // The gap is 200.01, one cent more than was refunded.
  expect((await member.plan()).fault).toBe('Payments add up to $2,000.00, but the total is $1,799.99.');
});

test('a payment that was added to replace a refund can be deleted again', async () => {
  const member = await invoiceWith([1000], [1000]);
  await member.publish();
  await member.pay(0);
  await member.refund(0, 500);
  await member.file.send('create_payment_block');
  // Half of the paid 1,000 was returned, so this payment asks for it again. Deleting it must leave
  // a valid plan with only the refunded payment.
  await member.ask(1, 500);
  await member.delete(1);
  expect((await member.plan()).fault).toBe('');
});

test('deleting a payment that is no longer needed keeps the amounts of the others', async () => {
  const member = await invoiceWith([2220], [480, 480, 1260]);
  await member.discount(480);
  await member.delete(0);
  // The discount lowers the total from 2,220 to 1,740, which is exactly 480 + 1,260. Nothing has
  // to be shared out after the deletion.
  expect(await member.amounts()).toEqual([480, 1260]);
  await member.delete(0);
  // This payment was still needed, so its 480 moves to the last one: 1,260 + 480 = 1,740.
  expect(await member.amounts()).toEqual([1740]);
});

test('a payment that is deleted before the invoice has a total leaves its part to the others', async () => {
  const member = await invoiceWith([0], [0, 0]);
  // Both parts are 50 percent of a total of 0, so their amounts can't show which share the deleted
  // payment had. The remaining one must cover the full 300 later, not 150.
  for (const at of [0, 1]) await member.change(at, {amount_calc_type: 'percentage', percentage: 50});
  await member.delete(0);
  await member.price(0, 300);
  expect(await member.amounts()).toEqual([300]);
});

test('a milestone can be completed again after its payment had another due date', async () => {
  const member = await invoiceWith([300], [300]);
  await member.change(0, {date_calc_type: 'milestone'});
  await member.publish();
  const reach = async () =>
    (await member.file.send('complete_milestone', {paymentBlockId: (await member.plan()).payments[0].blockId})).status;
  // The second attempt is refused, because the first one stored the completion date.
  expect([await reach(), await reach()]).toEqual([200, 409]);
  // Changing only the amount keeps the completion, so the due date remains a real day.
  await member.ask(0, 300);
  expect((await member.plan()).payments[0].dueDate).not.toContain('TBD');

  // Switching to another rule and back forgets the completion. The milestone is open again and can
  // be completed once more.
  await member.change(0, {date_calc_type: 'date_sent'});
  await member.change(0, {date_calc_type: 'milestone'});
  expect((await member.plan()).payments[0].dueDate).toBe('Milestone (TBD)');
  await member.publish();
  expect([await reach(), await reach()]).toEqual([200, 409]);
});

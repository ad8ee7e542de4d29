/*
 * These tests change a member's draft after publishing, then let someone sign, pay or refund, and
 * check what both sides see. `published` opens and publishes a demo file and returns the member's
 * editor along with functions that act as a client. `seen()` gives the client's view and
 * `file.view()` the member's draft, and most tests compare the two. Ids are often read before an
 * edit, because a deleted block can no longer be found in the draft.
 */
import {expect, test} from 'vitest';
import {itemsOf} from '../../records/invoices';
import type {Block} from '../../records/smartFiles';
import {personId} from '../../seed/contacts';
import {smartFileId} from '../../seed/smartFiles';
import type {ClientView, View} from '../protocol';
import {demoEditor} from '../testing';

const demo = demoEditor();
const {open} = demo;

type Editor = ReturnType<typeof open>;
type Payment = {blockId: string; amount: number; askedAmount: number; paymentStatus: string; dueDate: string};

/**
 * The cast hides that a missing type gives undefined, so a caller that expects a block to be gone
 * has to use `?.`.
 */
const blockOf = ({blocks}: View, type: string) => blocks.find(block => block.type === type) as Block;

/**
 * Payments and their error come from the report of the schedule block, which is looked up by that
 * block's id. Spreading `view.responses` over a view before the call gives the plan that clients
 * were asked for instead of the draft's.
 */
const planIn = (view: View) => {
  const {paymentBlocks, errorMessage} = view.reports[blockOf(view, 'payment_schedule_block').block_id];
  const payments = paymentBlocks as Payment[];
  return {payments, amounts: payments.map(({amount}) => amount), errorMessage};
};

/**
 * Clients act through the server's own route and not through the editor, so the draft stays open
 * in `file` meanwhile. Looking at the file is an act like signing or paying, and each act returns
 * the client's view after it.
 */
async function published(title: string, client = 'Petra Novak') {
  const file = open(title);
  await file.send('publish_after_share');
  const act = async (name: string, sent: object = {}) => {
    const path = `/flow/${smartFileId(title)}/acts`;
    return (await demo.server.post(path, {act: name, to: personId(client), ...sent})).body.view as ClientView;
  };
  const pay = (payment: string) => act('pay', {payment, method: 'card'});
  return {file, act, pay, seen: () => act('view')};
}

const byHand = (paymentBlockId: string) => ({
  paymentBlockId,
  paymentData: {charge_date: 'Dec 7, 2025', charge_description: 'Cash'},
  origin: 'responses',
});

/**
 * The keys complete the test titles. Each function gets the client's view from before the
 * deletion, so it can name blocks by their published ids.
 */
const deletion = {
  async payment(file: Editor, view: View) {
    await file.send('delete_block', {blockId: planIn(view).payments[0].blockId});
  },
  async invoice(file: Editor, view: View) {
    await file.send('delete_block', {blockId: blockOf(view, 'invoice_container_block').block_id});
  },
  async page(file: Editor, view: View) {
    await file.send('delete_page', {pageId: blockOf(view, 'invoice_container_block').page_id});
  },
  async 'invoice for a new one'(file: Editor, view: View) {
    const {block_id: blockId, page_id} = blockOf(view, 'invoice_container_block');
    await file.send('delete_block', {blockId});
    // The deleted block can't serve as a sibling any more, so the root id of its page is sent. The
    // new invoice gets new ids, so the paid payment's id isn't in the draft even though a schedule
    // is there again.
    await file.send('create_invoice_block', {siblingId: `root-${page_id}`});
  },
};

test.each([
  {dropped: 'payment', paid: 'by the client'},
  {dropped: 'payment', paid: 'by hand'},
  {dropped: 'invoice', paid: 'by the client'},
  {dropped: 'page', paid: 'by hand'},
  {dropped: 'invoice for a new one', paid: 'by the client'},
] as const)('a payment made $paid comes back after the member has deleted the $dropped', async ({dropped, paid}) => {
  const {file, pay, seen} = await published('Garden wedding');
  // This view is kept because the payment's id has to be known after its block has left the draft.
  const before = await seen();
  await deletion[dropped](file, before);
  const {blockId} = planIn(before).payments[0];
  if (paid === 'by hand') await file.send('mark_as_paid', byHand(blockId));
  else await pay(blockId);
  // Clients still see the published plan: neither the deletion in the draft nor the payment
  // changes its amounts.
  expect(planIn(await seen()).amounts).toEqual(planIn(before).amounts);

  const isPaid = {blockId, amount: 500, paymentStatus: 'PAID'};
  expect(planIn(await file.view()).payments[0]).toMatchObject(isPaid);
  await file.send('publish_after_share');
  const after = await seen();
  expect(planIn(after).payments[0]).toMatchObject(isPaid);
  // The pay block may have been deleted, kept or created again with the new invoice. In each case
  // there must be exactly one, neither missing nor doubled.
  expect(after.blocks.filter(({type}) => type === 'charge_container_block')).toHaveLength(1);
  // A new invoice has contents of its own, so its sums and page titles aren't compared with the
  // old ones. The other deletions have to end with the plan adding up and the same pages as
  // before.
  if (dropped !== 'invoice for a new one') {
    expect(planIn(after).errorMessage).toBe('');
    expect(after.pages.map(({title}) => title)).toEqual(before.pages.map(({title}) => title));
  }
});

test("a deleted recurring invoice comes back with its first payment, and can't be deleted again", async () => {
  const title = 'Weekly sessions';
  const {body} = await demo.owner.get(`flow/${smartFileId(title)}/recurring_payments`, {past: false, future: true});
  // The payments of a recurring invoice are stored in the file and not in its blocks, so they are
  // fetched and written to the record before it is published.
  await demo.server.set('smart_file', smartFileId(title), {recurring_payments: body});
  const {file, pay, seen} = await published(title);
  const before = await seen();
  const schedule = blockOf(before, 'recurring_schedule_block');
  expect((await file.send('add_page', {pageTitle: 'More'})).status).toBe(200);
  expect((await file.send('delete_page', {pageId: schedule.page_id})).status).toBe(200);
  await pay((before.reports[schedule.block_id].paymentBlocks as Payment[])[0].blockId);

  const types = (await file.view()).blocks.map(({type}) => type);
  // Comparing with a list of one type checks two things at once: the block is back, and it came
  // back only once.
  for (const type of ['services_block', 'recurring_schedule_block', 'charge_container_block']) {
    expect(types.filter(one => one === type)).toEqual([type]);
  }
  // The same deletion was answered with 200 before the payment. Now that the invoice is paid,
  // deleting its page or its block is a conflict.
  expect((await file.send('delete_page', {pageId: schedule.page_id})).status).toBe(409);
  expect((await file.send('delete_block', {blockId: schedule.block_id})).status).toBe(409);
});

test('a deleted contract comes back when a client signs it, and no undo or redo removes it', async () => {
  const {file, act, seen} = await published('Garden wedding');
  const before = await seen();
  const {block_id, page_id} = blockOf(before, 'contract_block');
  // The spacer is created right behind the contract and stays in the draft. It shows below whether
  // the contract returns to its old place and not to the end of the page.
  await file.send('create_block', {type: 'spacer_block', siblingId: block_id});
  await file.send('delete_block', {blockId: block_id});
  // Undo and redo leave the contract deleted, but the deletion has now been through the history
  // once. The added page is a further step on top of it.
  await file.send('edit_action', {action: 'undo'});
  await file.send('edit_action', {action: 'redo'});
  await file.send('add_page', {pageTitle: 'More'});
  await act('sign', {block_id, signature: 'Petra', fields: {f1: '80', f2: 'Garden'}});

  const signed = async () => blockOf(await file.view(), 'contract_block')?.signatures?.[0].value;
  expect(await signed()).toBe('Petra');
  // The two undos go back past the added page and the deletion, and the two redos go forward over
  // them again. The signature has to be there after each step, not just in the latest state.
  for (const action of ['undo', 'undo', 'redo', 'redo']) {
    await file.send('edit_action', {action});
    // The action is part of the compared value, so a failure shows which step lost the signature.
    expect([action, await signed()]).toEqual([action, 'Petra']);
  }
  await file.send('publish_after_share');
  const after = await seen();
  const onPage = after.blocks.filter(block => block.page_id === page_id).map(({type}) => type);
  expect(onPage.indexOf('contract_block')).toBeLessThan(onPage.indexOf('spacer_block'));
  expect(blockOf(after, 'contract_block').signatures?.[0].signed_on).toBeTruthy();
});

test('a client who has signed stays in the contract, even if the member has deleted their signature block', async () => {
  const {file, act, seen} = await published('Garden wedding');
  const view = await seen();
  await file.send('delete_block', {blockId: blockOf(view, 'signature_block').block_id});
  await act('sign', {block_id: blockOf(view, 'contract_block').block_id, signature: 'Petra', fields: {f1: '80'}});
  await file.send('publish_after_share');
  // The client's signature is back in first place, and the other signature, which nobody has given
  // yet, still has no value.
  expect(blockOf(await seen(), 'contract_block').signatures?.map(({value}) => value)).toEqual(['Petra', undefined]);
});

test('a contract that only the member has signed disappears when the changes are undone', async () => {
  const {file, seen} = await published('Garden wedding');
  const {block_id, page_id} = blockOf(await seen(), 'contract_block');
  await file.send('delete_block', {blockId: block_id});
  // The draft now has a contract with a new id, while clients still have the old one. This makes
  // it possible to tell below which of the two is present.
  await file.send('create_block', {type: 'contract_block', siblingId: `root-${page_id}`});
  const draft = await file.view();
  const text = blockOf(draft, 'contract_html_block');
  await file.send('edit_text', {blockId: text.block_id, field: 'html', value: '<p>Ours</p>'});
  const own = draft.blocks.filter(({type}) => type === 'signature_block')[1];
  const signature = {blockId: own.block_id, signature: 'Mara', signatureType: 'typed', updateType: 'draft'};
  expect((await file.send('update_signature', signature)).status).toBe(200);

  const contractsIn = ({blocks}: {blocks: Block[]}) =>
    blocks.filter(({type}) => type === 'contract_block').map(({block_id}) => block_id);
  const view = await file.view();
  // `view.responses` holds what clients have, so it still lists only the old contract although the
  // draft has replaced it.
  expect(view.responses && contractsIn(view.responses)).toEqual([block_id]);
  // A payment brings paid blocks back into the draft. It must not treat the member's own signature
  // as a reason to keep the new contract.
  await file.send('mark_as_paid', byHand(planIn(view).payments[0].blockId));
  // Three undos take back the signature, the text and the new contract, but not the deletion
  // before them. No contract is left, and the payment doesn't use up an undo.
  for (const action of ['undo', 'undo', 'undo']) await file.send('edit_action', {action});
  expect(contractsIn(await file.view())).toEqual([]);
  // The redos restore the new contract, and `clear` then discards the draft, which leaves the
  // published contract with its old id.
  for (const action of ['redo', 'redo', 'redo', 'clear']) await file.send('edit_action', {action});
  expect(contractsIn(await file.view())).toEqual([block_id]);
});

test("an undo doesn't remove a payment that was made in the draft", async () => {
  const {file, seen} = await published('Garden wedding');
  const asked = planIn(await seen()).payments.map(({blockId, amount}) => ({blockId, amount}));
  await file.ask('create_payment_block');
  // The new payment comes after those that clients were asked for, so their count is its index.
  const added = planIn(await file.view()).payments[asked.length];
  await file.send('mark_as_paid', byHand(added.blockId));
  // Undoing the creation and discarding the whole draft would each remove an unpaid payment. This
  // one is paid and has to survive both, with the plan still adding up.
  for (const action of ['undo', 'clear']) {
    await file.send('edit_action', {action});
    const view = await file.view();
    const {payments, errorMessage} = planIn(view);
    const isPaid = {blockId: added.blockId, amount: added.amount, paymentStatus: 'PAID'};
    expect([action, payments.at(-1), errorMessage]).toMatchObject([action, isPaid, '']);
    // The payment also joins the responses, behind the payments that clients were already asked
    // for, whose amounts don't change.
    expect(planIn({...view, ...view.responses}).payments).toMatchObject([...asked, isPaid]);
  }
  expect(planIn(await seen()).payments).toHaveLength(asked.length);
});

/** Clients have been asked for three payments of $800. */
const OFFER = 'Wedding offer';

/**
 * Leaving out the amount makes the payment an equal share of what the others leave over. The id is
 * read from the draft at each call, by position.
 */
async function setAmount(file: Editor, at: number, fixed_amount?: number) {
  const {blockId} = planIn(await file.view()).payments[at];
  const amount_calc_type = fixed_amount === undefined ? 'divide_equally' : 'fixed';
  await file.send('update_payment_block', {blockId, blockData: {amount_calc_type, fixed_amount}});
}

async function setPrice(file: Editor, value: string) {
  const [{_id}] = itemsOf(blockOf(await file.view(), 'services_block'));
  await file.send('edit_text', {blockId: _id, field: 'item_price', value});
}

const changes = {
  async 'in its amounts'(file: Editor) {
    // 400 and 1200 leave 800 of the 2400 in total, so lifting the first payment to the 800 that
    // was asked makes the others too high until they are adjusted.
    await setAmount(file, 0, 400);
    await setAmount(file, 1, 1200);
  },
  'in its price': (file: Editor) => setPrice(file, '1,800'),
  async 'to equal parts of another price'(file: Editor) {
    // Every payment becomes an equal part, so a price of 1800 would ask for 600 each before
    // anything is paid.
    for (const at of [0, 1, 2]) await setAmount(file, at);
    await setPrice(file, '1,800');
  },
};

// A paid payment stays at the 800 that clients were asked for, and the open ones share the rest.
// With a price of 2400 that is 1600 / 2 = 800 each, and with 1800 it is 1000 / 2 = 500 each.
test.each([
  {changed: 'in its amounts', paid: 'by the client', amounts: [800, 800, 800]},
  {changed: 'in its amounts', paid: 'by hand', amounts: [800, 800, 800]},
  {changed: 'in its price', paid: 'by the client', amounts: [800, 500, 500]},
  {changed: 'to equal parts of another price', paid: 'by hand', amounts: [800, 500, 500]},
] as const)('a schedule changed $changed adds up again after a payment $paid', async ({changed, paid, amounts}) => {
  const {file, pay, seen} = await published(OFFER);
  await changes[changed](file);
  // This edit gives the later undo something harmless to take back. The undo then shows that the
  // earlier state of the draft adds up as well, and not only the latest one.
  await file.send('add_page', {pageTitle: 'More'});
  const {blockId} = planIn(await seen()).payments[0];
  if (paid === 'by hand') await file.send('mark_as_paid', byHand(blockId));
  else await pay(blockId);

  expect(planIn(await seen()).amounts).toEqual([800, 800, 800]);
  expect(planIn(await file.view())).toMatchObject({amounts, errorMessage: ''});
  await file.send('edit_action', {action: 'undo'});
  expect(planIn(await file.view())).toMatchObject({amounts, errorMessage: ''});
});

test('a payment that is open again keeps its amount, whatever the member edits next', async () => {
  const {file} = await published(OFFER);
  await changes['in its amounts'](file);
  const {blockId} = planIn(await file.view()).payments[0];
  await file.send('mark_as_paid', byHand(blockId));
  await file.send('undo_mark_as_paid', {paymentBlockId: blockId, origin: 'responses'});
  // A further edit must not bring back the 400 and 1200 that the draft had before the payment was
  // marked as paid and opened again.
  await file.send('add_page', {pageTitle: 'More'});
  expect(planIn(await file.view())).toMatchObject({amounts: [800, 800, 800], errorMessage: ''});
});

test('a completed file is in progress again once its client is charged again', async () => {
  const flow_id = smartFileId('Wedding booking');
  const read = async () => (await demo.owner.get(`m/flow/${flow_id}`)).body;
  const {status, variables} = await read();
  const refund = {workspace_file_id: flow_id, payment_id: variables[0].value._id, amount_to_refund: 600};
  // The refund is expected to be charged again, so the client owes money once more and the file
  // can't stay completed.
  await demo.owner.runTask('refund_payment', {...refund, expected_to_be_charged: true});
  expect([status, (await read()).status]).toEqual(['completed', 'in_progress']);
});

test('the member sees and marks as paid what clients were asked for, even if the draft has another amount', async () => {
  const {file} = await published(OFFER);
  // Without the third payment, the draft splits 2400 into two parts of 1200, while clients were
  // asked for 800. `amount` and `askedAmount` therefore differ below.
  await file.send('delete_block', {blockId: planIn(await file.view()).payments[2].blockId});
  const view = await file.view();
  expect(planIn({...view, ...view.responses}).amounts).toEqual([800, 800, 800]);
  const [{blockId, amount, askedAmount}] = planIn(view).payments;
  expect([amount, askedAmount]).toEqual([1200, 800]);

  await file.send('mark_as_paid', byHand(blockId));
  // Marking as paid takes the amount that clients were asked for and also sets it in the draft, in
  // place of 1200.
  expect(planIn(await file.view()).payments[0]).toMatchObject({amount: 800, paymentStatus: 'PAID'});
  const {body} = await demo.owner.get(`m/flow/${smartFileId(OFFER)}`, {active: true});
  expect(body.variables[0].value).toMatchObject({amount: 800, grand_total: 800, is_paid: true});
});

test('a completed milestone is due for clients, even if the draft has another date for its payment', async () => {
  const {file, seen} = await published('Garden wedding');
  const {blockId} = planIn(await seen()).payments[4];
  const fixed = {date_calc_type: 'fixed', fixed_date: '2040-01-05'};
  await file.send('update_payment_block', {blockId, blockData: fixed});
  const complete = () => file.send('complete_milestone', {paymentBlockId: blockId});
  expect((await complete()).status).toBe(200);
  // Completing the milestone makes the payment due in the client's view at once, while the draft
  // keeps the date that the member chose. Completing it a second time is a conflict.
  expect(planIn(await seen()).payments[4].paymentStatus).toBe('DUE TODAY');
  expect(planIn(await file.view()).payments[4].dueDate).toBe('Jan 05, 2040');
  expect((await complete()).status).toBe(409);
});

test('a lower price can be published after the difference was refunded, and an undo keeps the refund', async () => {
  const title = 'Wedding booking';
  const file = open(title);
  await file.send('add_page', {pageTitle: 'More'});
  await setPrice(file, '3,000');
  const {payments, errorMessage} = planIn(await file.view());
  // The client has paid 3600 and the new price is 3000. A refund of the difference, 600, makes the
  // two match, and only then is the file valid for publishing.
  expect(errorMessage).toBe('Payments add up to $3,600.00, but the total is $3,000.00.');
  const {variables} = (await demo.owner.get(`m/flow/${smartFileId(title)}`)).body;
  const refund = {workspace_file_id: smartFileId(title), payment_id: variables[0].value._id, amount_to_refund: 600};
  await demo.owner.runTask('refund_payment', refund);
  expect((await file.ask('validate_flow', {shouldPublish: true})).flow_validation_status.isValid).toBe(true);

  await file.send('edit_action', {action: 'undo'});
  // This list was read before the refund and still says PAID. The PARTIAL REFUND in the draft
  // therefore comes from the refund, and the undo hasn't reverted it.
  expect(payments[0].paymentStatus).toBe('PAID');
  expect(planIn(await file.view())).toMatchObject({payments: [{paymentStatus: 'PARTIAL REFUND'}], errorMessage: ''});
});

/*
 * Runs what clients do with a file (choose, pay, sign, book and answer) through requests to a test
 * server, and checks what the member and the clients read afterwards. The client's side goes
 * through given, send and act, the member's side through owner and editorOf. A client acts on the
 * published file while the member may be changing a draft, so many tests publish, change the
 * draft, let the client act, and then look at both. Each test begins with reset data and a new
 * sign-in of the owner.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {dayAt, instant} from '../../days';
import {itemsOf} from '../../records/invoices';
import {chosenOf} from '../../records/offers';
import type {Payment} from '../../records/payments';
import type {Block} from '../../records/smartFiles';
import {personId} from '../../seed/contacts';
import {demoEmail} from '../../seed/demoSignIn';
import {eventId, ids, projectId} from '../../seed/ids';
import {smartFileId} from '../../seed/smartFiles';
import {idOf} from '../../storage/ids';
import {startForTests} from '../../testing';
import type {ClientView, View} from '../protocol';
import {dataOf, editorOf} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
// owner is replaced before each test, so a helper has to read the variable when it runs, and must
// not keep a member from an earlier test.
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn();
});
afterAll(() => server.close());

/**
 * Loading the page has an effect of its own: the first time, it stores that the file was viewed
 * and adds flow_viewed to the feed. Some tests call this only for that effect.
 */
const given = async (title: string, to = '') => dataOf(await server.get(`/flow/${smartFileId(title)}`, {to}));

/**
 * Adds no visitor, unlike act. Tests that choose the client themselves, or leave the client out on
 * purpose, use this one.
 */
const send = (title: string, name: string, sent: object) =>
  server.post(`/flow/${smartFileId(title)}/acts`, {act: name, ...sent});

/**
 * Loads the page first and acts as the first client on it, so each call also counts as opening the
 * file. A `to` in `sent` is spread later and wins. If the page shows only a message, `to` stays
 * undefined.
 */
const act = async (title: string, name: string, sent: object = {}) =>
  send(title, name, {to: (await given(title)).view?.clients[0]._id, ...sent});

/**
 * Finds the first block of a type. A file without one gives undefined, which is why callers that
 * use the id as a key fall back to an empty string.
 */
const blockOf = ({blocks}: ClientView, type: string) => blocks.find(block => block.type === type)?.block_id;

/**
 * Reads only the three newest entries, with the newest first. A test that expects an entry here
 * must not let more than two others follow it.
 */
async function feedOf(project: string) {
  const {feed} = (await owner.get(`workspaces/${projectId(project)}/feed`)).body;
  return feed.feed_items.slice(0, 3).map(({data}: {data: {action_type: string}}) => data.action_type);
}

test('a client opens a file, chooses a service and pays, and the member reads about it', async () => {
  const title = 'Anniversary offer';
  const {view}: {view: ClientView} = await given(title);
  const {items} = view.blocks[0].content as {items: {_id: string}[]};
  const choice = {block_id: blockOf(view, 'services_selection_block'), items: [items[0]._id]};
  expect((await act(title, 'choose', choice)).status).toBe(200);
  const schedule = blockOf(view, 'payment_schedule_block') ?? '';
  const [payment] = view.reports[schedule].paymentBlocks as {blockId: string}[];

  // A declined card answers 409 and leaves the payment open, so the same payment can be made right
  // after it. Once it is paid, another attempt is a conflict too.
  const declined = await act(title, 'pay', {payment: payment.blockId, method: 'declined_card'});
  expect(declined).toMatchObject({status: 409, body: {error_message: expect.stringContaining('declined')}});
  const paid = await act(title, 'pay', {payment: payment.blockId, method: 'card'});
  expect(paid.body.view.reports[schedule].paymentBlocks[0].paymentStatus).toBe('PAID');
  expect((await act(title, 'pay', {payment: payment.blockId, method: 'card'})).status).toBe(409);

  // The list holds neither the declined attempt nor a second flow_viewed, although act has loaded
  // the page again before each request.
  expect(await feedOf('Okafor Anniversary Dinner')).toEqual(['paid', 'flow_service_selected', 'flow_viewed']);
  const {body} = await owner.get(`m/flow/${smartFileId(title)}`);
  expect(body).toMatchObject({status: 'in_progress', variables: [{value: {is_paid: true}}, {}, {}]});
  // The payout is claimed with the _id of the stored payment, while the client's page and the pay
  // action use the id of its block.
  const claim = `flows/${smartFileId(title)}/payments/${body.variables[0].value._id}/instant_payout`;
  expect((await owner.put(claim, {use_instant_payout: true})).status).toBe(200);
});

test('the member reads which service a client has chosen, and what they have changed it to', async () => {
  const title = 'Choose your day';
  await editorOf(owner, smartFileId(title)).send('publish_flow');
  const {view}: {view: ClientView} = await given(title);
  const offer = view.blocks.find(({type}) => type === 'services_selection_block');
  // The first round selects and the second changes the selection, which gives two different
  // messages. The requests carry no chosen_on, so the second choice isn't taken for a conflict
  // with the first.
  for (const {_id} of itemsOf(offer)) await act(title, 'choose', {block_id: offer?.block_id, items: [_id]});
  const told = (await owner.get('m/notifications', {page: '0', limit: '2'})).body.mobile_notifications;
  // Notifications come with the newest first, so the change is listed before the selection.
  expect(told.map(({mobile_data}: {mobile_data: {message: string}}) => mobile_data.message)).toEqual([
    `${view.clients[0].full_name} changed the selection to Half a day in ${title}`,
    `${view.clients[0].full_name} selected The whole day in ${title}`,
  ]);
});

test('the payments match the invoice, however often a client changes their choice', async () => {
  const title = 'Choose your day';
  const file = editorOf(owner, smartFileId(title));
  await file.send('publish_flow');
  const blockWith = async (type: string) => (await file.view()).blocks.find(block => block.type === type);
  const offer = await blockWith('services_selection_block');
  const [whole, half] = itemsOf(offer).map(({_id}) => _id);
  const choose = async (item: string) => {
    const {view} = (await act(title, 'choose', {block_id: offer?.block_id, items: [item]})).body;
    const {grandTotal, paymentBlocks} = view.reports[blockOf(view, 'payment_schedule_block') ?? ''];
    // What all payments ask for together has to be the total of the invoice. The amounts are
    // fractions in binary, so the comparison allows a tiny difference.
    const asked = paymentBlocks.reduce((sum: number, {amount}: {amount: number}) => sum + amount, 0);
    expect(asked).toBeCloseTo(grandTotal, 5);
    return grandTotal;
  };
  expect(await choose(whole)).toBe(3600);

  // From here on the member changes only the draft: a higher price, another line, a discount and a
  // tax. The client must go on seeing 3600 until these changes are published.
  await file.send('edit_text', {blockId: whole, field: 'item_price', value: '3,900'});
  await file.send('invoice_services_create_new', {name: btoa('Travel'), blockId: offer?.block_id});
  // The day that the client has chosen is the first line of the invoice, so the new one is at
  // index 1.
  const travel = itemsOf(await blockWith('services_block'))[1]._id;
  await file.send('edit_text', {blockId: travel, field: 'item_price', value: '100'});
  const tax_1 = {label: 'Sales tax', type: 'relative', value: 10, active: true};
  const invoice_summary = {discount: 10, discount_type: 'relative', tax_1};
  await file.send('update_invoice_appearance_summary_block', {block: {invoice_summary}});
  // Takes the tax off the travel line only. This is what makes the taxed amount smaller than the
  // discounted total below.
  await file.send('on_update_tax', {blockId: travel, taxId: 'tax_1', value: false});
  expect((await given(title)).view.blocks[0].content.items[0].price).toBe(3600);
  await file.send('publish_after_share');

  expect((await given(title)).view.blocks[0].content.items[0].price).toBe(3900);
  expect(await choose(whole)).toBe(3951); // 4000 less 10%, and 10% tax on 3510
  // Half a day costs 2400: with the travel that is 2500, less 10% is 2250, and 10% tax on 2160
  // adds 216. Going back to the whole day then has to give exactly the former total, so a choice
  // must leave nothing behind on the invoice.
  expect(await choose(half)).toBe(2466);
  expect(await choose(whole)).toBe(3951);
});

test("payments that don't fit a choice become equal parts, and get their amounts back for the next choice", async () => {
  const title = 'Anniversary offer';
  const file = editorOf(owner, smartFileId(title));
  const {view}: {view: ClientView} = await given(title);
  const [offer] = view.blocks;
  const [halfDay, prints] = itemsOf(offer).map(({_id}) => _id);
  const paymentsIn = ({blocks, reports}: View) => {
    const schedule = blocks.find(({type}) => type === 'payment_schedule_block')?.block_id ?? '';
    return reports[schedule].paymentBlocks as {blockId: string; amount: number}[];
  };
  const amountsIn = (view: View) => paymentsIn(view).map(({amount}) => amount);
  const amountsFor = async (item: string) =>
    amountsIn((await act(title, 'choose', {block_id: offer.block_id, items: [item]})).body.view);
  const [deposit, second] = paymentsIn(view).map(({blockId}) => blockId);
  // Each amount is published at once, because a choice by the client starts from the rules in the
  // published revision.
  const setAmount = async (blockId: string, fixed_amount: number) => {
    await file.send('update_payment_block', {blockId, blockData: {amount_calc_type: 'fixed', fixed_amount}});
    await file.send('publish_after_share');
  };

  await setAmount(deposit, 500); // the other payments have no rule yet, as in older files
  await setAmount(second, 1100);
  // Leaves a step in the draft that can be undone. The undo further down comes after the client's
  // choices and must not take them back.
  await file.send('add_page', {pageTitle: 'More'});
  // The prints cost 160, less than the two fixed amounts of 1600, so the plan falls back to three
  // equal parts, and the last one takes the odd cent. The second round checks that planPayments
  // still remembers the member's amounts after a choice that they didn't fit.
  for (const _ of ['for the first time', 'once more']) {
    expect(await amountsFor(prints)).toEqual([53.33, 53.33, 53.34]);
  }
  // Half a day costs 2400, so 500 and 1100 fit again, and the third payment takes the remaining
  // 800.
  expect(await amountsFor(halfDay)).toEqual([500, 1100, 800]);
  await file.send('edit_action', {action: 'undo'});
  expect(amountsIn(await file.view())).toEqual([500, 1100, 800]);

  await amountsFor(prints);
  // The file is copied while the prints are chosen, so the copy starts with the equal parts and
  // not with the amounts that the member had set.
  const {newSmartFileId} = (await file.ask('edit_copy')).navigate_to_edit;
  const draft = editorOf(owner, newSmartFileId);
  // The member can still change the services in a draft.
  expect(amountsIn(await draft.view())).toEqual([53.33, 53.33, 53.34]);
  // The preview shows the copy as a client would get it, while the member's own view of the draft
  // still has the services on its invoice.
  const preview = (await owner.get(`/app/api/flow/${newSmartFileId}`, {preview: true})).body;
  expect(amountsIn(preview)).toEqual([0, 0, 0]); // no client has chosen anything in the copy
  await draft.send('publish_flow');
  expect(amountsIn(await draft.view())).toEqual([0, 0, 0]);
  const chosen = {act: 'choose', to: view.clients[0]._id, block_id: offer.block_id, items: [halfDay]};
  const copy = (await server.post(`/flow/${newSmartFileId}/acts`, chosen)).body.view;
  // In the copy, 2400 is split into three equal parts. The 500 and 1100 of the original don't come
  // back here.
  expect(amountsIn(copy)).toEqual([800, 800, 800]);

  // The prints are still chosen in the original: 160 less the new deposit of 40 leaves 120, or 60
  // for each of the others. For half a day, 2400 less 40 leaves 2360, or 1180 each, so the earlier
  // 1100 no longer counts.
  await setAmount(deposit, 40);
  expect(amountsIn((await given(title)).view)).toEqual([40, 60, 60]);
  expect(await amountsFor(halfDay)).toEqual([40, 1180, 1180]);
});

// A payment made before publishing turns the copy into an ordinary invoice, and choose refuses
// with 409. If the copy goes out unpaid, it is a plan ahead, and the client can still choose after
// a payment. Both rows end with the same amounts, since 3 × 800 is the price of half a day.
test.each([
  {paid: 'before it goes out', waits: false, amounts: [800, 800, 800], status: 409},
  {paid: 'before the next client has chosen', waits: true, amounts: [800, 800, 800], status: 200},
])('in a copied offer, a payment that is made $paid keeps its amount', async ({waits, amounts, status}) => {
  const title = 'Anniversary offer';
  const [offer] = (await given(title)).view.blocks;
  const [halfDay] = itemsOf(offer).map(({_id}) => _id);
  await act(title, 'choose', {block_id: offer.block_id, items: [halfDay]});
  const {newSmartFileId} = (await editorOf(owner, smartFileId(title)).ask('edit_copy')).navigate_to_edit;
  const copy = editorOf(owner, newSmartFileId);
  // Reads the file again on each call, because publishing, paying and choosing all change the
  // report.
  const plan = async () => {
    const {blocks, reports} = await copy.view();
    return reports[blocks.find(({type}) => type === 'payment_schedule_block')?.block_id ?? ''];
  };
  const payments = async () => (await plan()).paymentBlocks as {blockId: string; amount: number}[];
  // Gives each payment a fixed amount, so that the plan has amounts of its own before any service
  // is chosen.
  for (const {blockId} of await payments()) {
    await copy.send('update_payment_block', {blockId, blockData: {amount_calc_type: 'fixed', fixed_amount: 800}});
  }
  const [{blockId: paymentBlockId}] = await payments();
  const pay = () => copy.send('mark_as_paid', {paymentBlockId, paymentData: {charge_description: 'Cash'}});
  if (!waits) await pay();
  await copy.send('publish_flow');
  // This is checked before the late payment is made: what counts is whether something was paid
  // when the file went out.
  expect((await plan()).isPlanAhead).toBe(waits);
  if (waits) await pay();
  const chosen = {act: 'choose', block_id: offer.block_id, items: [halfDay]};
  expect((await server.post(`/flow/${newSmartFileId}/acts`, chosen)).status).toBe(status);
  expect((await payments()).map(({amount}) => amount)).toEqual(amounts);
});

test('a client who has paid for something else can still choose a service', async () => {
  const title = 'Choose your day';
  await editorOf(owner, smartFileId(title)).send('publish_flow');
  const {view} = await given(title);
  const offer = view.blocks.find(({type}: Block) => type === 'services_selection_block');
  const chosen = {to: view.clients[0]._id, block_id: offer.block_id, items: [itemsOf(offer)[0]._id]};
  // The choice in the original puts the whole day on the invoice, and the copy takes that line
  // over. The copied offer itself has to count as not chosen yet.
  await act(title, 'choose', chosen);
  const {newSmartFileId} = (await editorOf(owner, smartFileId(title)).ask('edit_copy')).navigate_to_edit;
  const copy = editorOf(owner, newSmartFileId);
  const find = async (type: string) => (await copy.view()).blocks.find(block => block.type === type);
  await copy.send('invoice_services_create_new', {name: btoa('Travel'), blockId: offer.block_id});
  // Until the copy is published, the day is still its first line, so the travel is the second.
  const blockId = itemsOf(await find('services_block'))[1]._id;
  await copy.send('edit_text', {blockId, field: 'item_price', value: '100'});
  await copy.send('publish_flow');

  const schedule = (await find('payment_schedule_block'))?.block_id ?? '';
  const payments = async () =>
    (await copy.view()).reports[schedule].paymentBlocks as {blockId: string; amount: number}[];
  const [{blockId: payment}] = await payments();
  const acts = `/flow/${newSmartFileId}/acts`;
  await server.post(acts, {act: 'pay', to: chosen.to, payment, method: 'card'});
  // Although something is paid, choose accepts this: nothing from the offer is on the published
  // invoice, and one payment is still open. isAddition describes this case.
  expect((await server.post(acts, {act: 'choose', ...chosen})).status).toBe(200);
  // The travel alone was 100, in two payments of 50. With the whole day at 3600 the total is 3700,
  // the paid 50 stays, and the open payment grows to 3650.
  expect((await payments()).map(({amount}) => amount)).toEqual([50, 3650]);
});

test("a client makes a payment that the draft has deleted, and isn't asked for it again", async () => {
  const title = 'Choose your day';
  const file = editorOf(owner, smartFileId(title));
  const find = async (type: string) => (await file.view()).blocks.find(block => block.type === type);
  await file.send('invoice_services_create_new', {
    name: btoa('Travel'),
    blockId: (await find('services_block'))?.block_id,
  });
  const blockId = itemsOf(await find('services_block'))[0]._id;
  await file.send('edit_text', {blockId, field: 'item_price', value: '2400'});
  // Adds a third payment, so that the 2400 of the invoice are asked for in parts of 800.
  await file.send('create_payment_block');
  await file.send('publish_flow');

  const schedule = (await find('payment_schedule_block'))?.block_id ?? '';
  const paymentsIn = ({reports}: View) => reports[schedule].paymentBlocks as {blockId: string; amount: number}[];
  const [{blockId: dropped}] = paymentsIn(await file.view());
  // Only the draft loses the payment. The client still sees the published plan, and can pay what
  // it shows.
  await file.send('delete_block', {blockId: dropped});
  expect((await act(title, 'pay', {payment: dropped, method: 'card'})).status).toBe(200);
  await file.send('publish_after_share');
  // Publishing has to bring the paid payment back. If the deletion won, the two others would have
  // to cover the whole 2400 again, although 800 is paid.
  expect(paymentsIn((await given(title)).view).map(({amount}) => amount)).toEqual([800, 800, 800]);
});

test('a client who has signed can still choose a service, but not change it after that', async () => {
  const title = 'Choose your day';
  await editorOf(owner, smartFileId(title)).send('publish_flow');
  const {view}: {view: ClientView} = await given(title);
  const offer = view.blocks.find(({type}) => type === 'services_selection_block');
  const choose = async (at: number) =>
    (await act(title, 'choose', {block_id: offer?.block_id, items: [itemsOf(offer)[at]._id]})).status;
  await act(title, 'sign', {block_id: blockOf(view, 'contract_block'), signature: 'Petra'});
  // The elements of the array are awaited in order, so the first choice is stored before the
  // second is sent. choose refuses a signed file only if the offer already has a chosen_on, which
  // is why just the second one fails.
  expect([await choose(0), await choose(1)]).toEqual([200, 409]);
});

test.each(['Credit card', 'Cash'])('a failed payment is paid after another attempt: %s', async methodType => {
  const title = 'Remaining payments';
  const file = editorOf(owner, smartFileId(title));
  // Finds the payment by its place in the plan and reads it anew each time, so the last check also
  // shows that the payment is still at the same place.
  const failed = async () => {
    const {blocks, reports} = await file.view();
    const schedule = blocks.find(({type}) => type === 'payment_schedule_block')?.block_id ?? '';
    return (reports[schedule].paymentBlocks as {blockId: string; paymentStatus: string}[])[7];
  };
  const {blockId, paymentStatus} = await failed();
  expect(paymentStatus).toBe('FAILED');
  // Cash is recorded by the member in the editor, and the card is used by the client. Both have to
  // replace the failed attempt and leave the same kind of report behind.
  if (methodType === 'Cash') {
    const paymentData = {charge_description: methodType};
    await file.send('mark_as_paid', {paymentBlockId: blockId, paymentData, origin: 'responses'});
  } else {
    await act(title, 'pay', {payment: blockId, method: 'card'});
  }
  expect(await failed()).toMatchObject({paymentStatus: 'PAID', methodType, isJustPaid: true});
});

test('a file that was copied into another project is signed and paid by the clients there', async () => {
  const given = {template_id: smartFileId('Wedding collection'), workspace_id: projectId('Petra & Milo')};
  const {_id} = (await owner.post('flow/instance', given)).body;
  const file = editorOf(owner, _id);
  const contract = async () => (await file.view()).blocks.find(({type}) => type === 'contract_block');
  // The signers are those of the new project, with the client first, and nobody has signed yet.
  // Signatures from the copied file must not come along.
  expect((await contract())?.signatures).toEqual([
    {signee_id: personId('Petra Novak'), full_name: 'Petra Novak', is_client: true, signed_on: null},
    expect.objectContaining({full_name: 'Mara Lind', signed_on: null}),
  ]);
  const {blocks, reports} = await file.view();
  const header = blocks.find(({type}) => type === 'invoice_header_block');
  // The invoice is addressed to the same client as the contract. Reports are found by the id of
  // their block, here that of the invoice header.
  expect(reports[header?.block_id ?? '']).toMatchObject({billToUser: personId('Petra Novak')});

  await file.ask('publish_flow');
  const sent = {act: 'sign', block_id: (await contract())?.block_id, signature: 'Petra Novak'};
  expect((await server.post(`/flow/${_id}/acts`, {...sent, to: personId('Petra Novak')})).status).toBe(200);
  expect((await contract())?.signatures?.[0].signed_on).toBeTruthy();
});

test('a client who joins a project before its file is sent becomes the signer', async () => {
  const event = {event_name: 'Garden party'};
  const {_id, workspace_id} = (
    await owner.post('flow/instance', {template_id: idOf('template Wedding contract'), event})
  ).body;
  const file = editorOf(owner, _id);
  const signer = async () => (await file.view()).blocks.find(({signatures}) => signatures)?.signatures?.[0].full_name;
  // The new project has no client yet, so the first signature has only a general name. Joining the
  // project and publishing the file are both done before the name is read again.
  expect(await signer()).toBe('Client');
  await owner.post(`workspaces/${workspace_id}/members`, {_id: personId('Milo Hart')});
  await file.ask('publish_flow');
  expect(await signer()).toBe('Milo Hart');
});

test('a collaborator signs and pays only what the member assigns to them, even if they are a client elsewhere', async () => {
  const sent = {template_id: smartFileId('Wedding collection'), event: {event_name: 'Garden party'}};
  const {_id, workspace_id} = (await owner.post('flow/instance', sent)).body;
  const members = `workspaces/${workspace_id}/members`;
  const [baker, petra] = ['Milo Hart', 'Petra Novak'].map(personId);
  const file = editorOf(owner, _id);
  // Returns who has to sign first and who gets the invoice. The two are set separately, and the
  // steps below move one without the other.
  const named = async () => {
    const {blocks, reports} = await file.view();
    const header = blocks.find(({type}) => type === 'invoice_header_block')?.block_id ?? '';
    return [blocks.find(({signatures}) => signatures)?.signatures?.[0].full_name, reports[header].billToName];
  };
  // Someone who joins as a vendor is a collaborator, so neither the contract nor the invoice may
  // take this person, not even when the file is published.
  await owner.post(members, {_id: baker, system_user_type: 'vendor'});
  await file.ask('publish_flow');
  expect(await named()).toEqual(['Client', '']);
  const {body: invoice} = await owner.post(`workspaces/${workspace_id}/workspace_files`, {file_type: 'invoice'});
  expect(invoice.bill_to).toBeNull();
  // Joins without a role and therefore as a client, which fills both places at once, also in the
  // file that is already published.
  await owner.post(members, {_id: petra});
  expect(await named()).toEqual(['Petra Novak', 'Petra Novak']);

  const {blocks} = await file.view();
  const idOfFirst = (wanted: string) => blocks.find(({type}) => type === wanted)?.block_id ?? '';
  file.select(idOfFirst('signature_block'), 'signature_block');
  await file.ask('update_assignee_of_contract', {blockId: idOfFirst('signature_block'), signeeId: baker});
  await file.ask('publish_flow');
  // The contract goes to the collaborator by the member's decision, while the invoice stays with
  // the client.
  expect(await named()).toEqual(['Milo Hart', 'Petra Novak']);
  const signature = {act: 'sign', to: baker, block_id: idOfFirst('contract_block'), signature: 'Milo Hart'};
  expect((await server.post(`/flow/${_id}/acts`, signature)).status).toBe(200);

  // Both people leave first, so that the next one to join can't inherit anything from the former
  // role or from the other client.
  for (const member of [baker, petra]) await owner.delete(`${members}/${member}`);
  await owner.post(members, {_id: baker});
  expect((await named())[1]).toBe('Milo Hart'); // Milo has joined again as a client
});

test('the feed reports changes to a file only if clients had it before', async () => {
  const file = editorOf(owner, smartFileId('Garden wedding'));
  // The first time a file goes out, its changes are no news to clients, so no flow_published
  // appears. Only the later rounds count.
  await file.ask('publish_flow');
  expect(await feedOf('Petra & Milo')).not.toContain('flow_published');
  await file.send('add_page', {pageTitle: 'The night'});
  await file.ask('publish_flow');
  // The two commands belong to one publication and must give one entry together.
  await file.send('publish_after_share'); // an email about the changes follows
  const told = async () => (await feedOf('Petra & Milo')).filter((action: string) => action === 'flow_published');
  expect(await told()).toHaveLength(1);
  await file.send('add_page', {pageTitle: 'The morning after'});
  const recipients_ids = [personId('Petra Novak')];
  // This email publishes the changes.
  await owner.runTask('share_flow', {flow_id: smartFileId('Garden wedding'), recipients_ids});
  // The email has already published the added page, so this command finds nothing new and must not
  // add a third entry.
  await file.send('publish_after_share');
  expect(await told()).toHaveLength(2);
});

test("an undo doesn't remove what a client has done, neither from the draft nor from the published file", async () => {
  const title = 'Wedding offer';
  const file = editorOf(owner, smartFileId(title));
  // Adds an undo step before the client pays. Its stored state doesn't know the payment, so a
  // plain undo would bring back an unpaid file.
  await file.send('add_page', {pageTitle: 'One more thing'});
  const {view}: {view: ClientView} = await given(title);
  const schedule = blockOf(view, 'payment_schedule_block') ?? '';
  const [payment] = view.reports[schedule].paymentBlocks as {blockId: string}[];
  await act(title, 'pay', {payment: payment.blockId, method: 'bank_transfer'});

  expect((await file.ask('publish_flow')).publish_flow.publishType).toBe('mergeAndReview');
  await file.send('edit_action', {action: 'undo'});
  // Reads both the published file and the draft. The value of `active` is part of the comparison,
  // so that a failure shows which of them lost the payment.
  for (const active of [true, false]) {
    const {variables} = (await owner.get(`m/flow/${smartFileId(title)}`, {active})).body;
    expect([active, variables[0].value.payment_status]).toEqual([active, 'PENDING']);
  }
  // With the added page gone, the draft and the published file are the same again. A payment that
  // had reached only one of them would show as a difference.
  expect((await file.view()).state?.isDirty).toBe(false);
});

test('a recurring invoice is completed by its last payment', async () => {
  const title = 'Weekly sessions';
  const {view}: {view: ClientView} = await given(title);
  const {paymentBlocks} = view.reports[blockOf(view, 'recurring_schedule_block') ?? ''];
  const open = (paymentBlocks as {blockId: string; isEditable: boolean}[]).filter(({isEditable}) => isEditable);
  const states: string[] = [];
  for (const {blockId: payment} of open) {
    states.push((await act(title, 'pay', {payment, method: 'card'})).body.view.file.status);
  }
  // Each payment but the last leaves the file in progress. With three open payments, slice(1)
  // gives two entries of in_progress, and the completed one follows.
  expect(states).toEqual([...open.slice(1).map(() => 'in_progress'), 'completed']);
});

/** Pays by bank transfer, as if that had been this many days ago. */
async function transfer(title: string, payment: string, days: number) {
  // Only Date is replaced. Real timers have to keep running, or the request might wait forever.
  // The clock is set back in finally, so a failed request can't leave the following steps in the
  // past.
  vi.useFakeTimers({toFake: ['Date'], now: Date.now() - days * 24 * 3600_000});
  await act(title, 'pay', {payment, method: 'bank_transfer'}).finally(() => vi.useRealTimers());
}

test('bank transfers arrive after five days, and complete the file when someone opens the project', async () => {
  const title = 'Weekly sessions';
  const {view}: {view: ClientView} = await given(title);
  const {paymentBlocks} = view.reports[blockOf(view, 'recurring_schedule_block') ?? ''];
  const open = (paymentBlocks as {blockId: string; isEditable: boolean}[]).filter(({isEditable}) => isEditable);
  // The first of these payments is four days old and all others are six, so with a limit of five
  // days only the first is still on its way.
  for (const [index, {blockId}] of open.entries()) await transfer(title, blockId, index ? 6 : 4);
  const fileNow = async () => (await owner.get(`m/flow/${smartFileId(title)}`)).body;
  const paymentsNow = async (): Promise<Payment[]> =>
    (await owner.get(`flow/${smartFileId(title)}/recurring_payments`, {past: true, future: true})).body;
  // One pending transfer is enough to keep the whole file in progress.
  expect((await fileNow()).status).toBe('in_progress');
  const [, young, ...others] = await paymentsNow();
  expect([young.is_pending, ...others.map(({is_paid}) => is_paid)]).toEqual([true, ...others.map(() => true)]);

  // The fee was different when this payment was made.
  const older = {...young, charge_date: others[0].charge_date, qn_transaction_fee_amount: 13.05};
  // Moves the young payment back to the date of an older one, so that it is due to arrive now. Its
  // unusual fee of 13.05 shows later whether the arrival keeps the stored fee or works out a new
  // one.
  const recurring_payments = (await paymentsNow()).map(payment => (payment._id === young._id ? older : payment));
  await server.set('smart_file', smartFileId(title), {recurring_payments});
  const project = projectId('Petra & Milo');
  const admin = await server.signIn('admin');
  const paths = [`m/workspaces/${project}`, `workspaces/${project}/feed`, `m/flow/${smartFileId(title)}`];
  // Two members open three paths each at the same moment. Each of these six requests could notice
  // that the money has arrived, but the file may be completed only once.
  await Promise.all([owner, admin].flatMap(member => paths.map(path => member.get(path))));

  expect((await paymentsNow())[1]).toMatchObject({is_paid: true, is_pending: false, qn_transaction_fee_amount: 13.05});
  expect((await fileNow()).status).toBe('completed');
  const {feed} = (await owner.get(`workspaces/${project}/feed`)).body;
  const told = feed.feed_items.filter(({data}: {data: {action_type: string}}) => data.action_type === 'flow_completed');
  // The entry names the client who paid, and not the member whose visit completed the file. It is
  // also a first completion, so recompleted has to be false.
  expect(told).toMatchObject([{sender_id: personId('Petra Novak'), data: {recompleted: false}}]);
  const {mobile_notifications} = (await owner.get('m/notifications', {page: 0, limit: 20})).body;
  const isOfFile = ({mobile_data}: {mobile_data: {flow_id?: string}}) => mobile_data.flow_id === smartFileId(title);
  const types = mobile_notifications.filter(isOfFile).map(({type}: {type: string}) => type);
  // Six requests must still lead to a single notification.
  expect(types.filter((type: string) => type === 'flow_completed')).toHaveLength(1);
});

test('a bank transfer arrives after its usual time, and all other payments stay as they are', async () => {
  const title = 'Remaining payments';
  const statuses = async () => {
    const {view}: {view: ClientView} = await given(title);
    const {paymentBlocks} = view.reports[blockOf(view, 'payment_schedule_block') ?? ''];
    return paymentBlocks as {blockId: string; paymentStatus: string}[];
  };
  const [first, ...others] = await statuses();
  await transfer(title, first.blockId, 6);
  // The others are compared with their own statuses from before the transfer, so payments that
  // were open, failed or paid all have to stay that way.
  expect(await statuses()).toMatchObject([
    {paymentStatus: 'PAID'},
    ...others.map(({paymentStatus}) => ({paymentStatus})),
  ]);
});

test('the notification about a payment says whether the money is still on its way', async () => {
  const title = 'Album payments';
  const {view}: {view: ClientView} = await given(title);
  const {paymentBlocks} = view.reports[blockOf(view, 'recurring_schedule_block') ?? ''];
  const open = (paymentBlocks as {blockId: string; isEditable: boolean}[]).filter(({isEditable}) => isEditable);
  const [first, second] = open;
  await act(title, 'pay', {payment: first.blockId, method: 'card'});
  await act(title, 'pay', {payment: second.blockId, method: 'bank_transfer'});
  const told = (await owner.get('m/notifications', {page: '0', limit: '2'})).body.mobile_notifications;
  // The newest comes first, which is the transfer. For the card, is_pending is missing altogether
  // instead of being false.
  expect(told.map(({mobile_data}: {mobile_data: {is_pending?: boolean}}) => mobile_data.is_pending)).toEqual([
    true,
    undefined,
  ]);
});

test('amounts that the app only shows have two decimals, unless they are whole', async () => {
  const {view}: {view: ClientView} = await given('Remaining payments');
  const [{blockId}] = view.reports[blockOf(view, 'payment_schedule_block') ?? ''].paymentBlocks as {blockId: string}[];
  await act('Remaining payments', 'pay', {payment: blockId, method: 'card', tip: 5.5});
  const refund = {paymentBlockId: blockId, paymentData: {refunded_amount: 20.5}, origin: 'responses'};
  await editorOf(owner, smartFileId('Remaining payments')).send('mark_as_refunded', refund);
  const {feed} = (await owner.get(`workspaces/${projectId('Hollis & June')}/feed`)).body;
  // The amount of 100 stays a number, while the tip of 5.5 and the refund of 20.5 become texts
  // with two decimals. Whole amounts are left alone.
  expect(feed.feed_items[0].data.payment).toMatchObject({amount: 100, tip_paid: '5.50', refunded_amount: '20.50'});

  const file = editorOf(owner, smartFileId('Anniversary offer'));
  const [offer] = (await file.view()).blocks;
  const [halfDay] = itemsOf(offer).map(({_id}) => _id);
  // A price of 59.5 shows the same for the message about a chosen service, whose price goes
  // through printableAmount in choose.
  await file.send('edit_text', {blockId: halfDay, field: 'item_price', value: '59.5'});
  await file.send('publish_after_share');
  await act('Anniversary offer', 'choose', {block_id: offer.block_id, items: [halfDay]});

  const told = (await owner.get('m/notifications', {page: '0', limit: '10'})).body.mobile_notifications;
  const factsOf = (kind: string) => told.find(({type}: {type: string}) => type === kind).mobile_data;
  // The tip appears twice in this notification, by itself and within the payment, and both have to
  // be written in the same way.
  expect(factsOf('flow_payment_received')).toMatchObject({amount: 100, tip: '5.50', payment: {tip_paid: '5.50'}});
  expect(factsOf('flow_service_selected').price).toBe('59.50');
});

test("a client has to fill in the required fields of a contract, and can't change those of the member", async () => {
  const title = 'Garden wedding';
  const file = editorOf(owner, smartFileId(title));
  const {blocks} = await file.view();
  const blockId = blocks.find(({type}) => type === 'contract_html_block')?.block_id;
  // Turns the field f1 into one that the client must fill in. The other field of this contract,
  // f2, still belongs to the member.
  const ask = [
    {paramName: 'name', newValue: 'CUSTOM:Guests'},
    {paramName: 'fill_type', newValue: 'client_required'},
  ];
  await file.send('update_smart_field', {blockId, fieldId: 'f1', dataToUpdate: ask});
  await file.send('publish_flow');

  const contract = {block_id: blocks.find(({type}) => type === 'contract_block')?.block_id, signature: 'Petra'};
  // Without a value for f1 the contract can't be signed, even though the signature itself is
  // there.
  expect((await act(title, 'sign', contract)).status).toBe(409);
  // The client sends a value for f2 as well. It is ignored instead of refused, so the signature is
  // stored and f2 keeps the member's text.
  const signed = await act(title, 'sign', {...contract, fields: {f1: '80 guests', f2: 'My own garden'}});
  const {f1, f2} = signed.body.view.reports[blockId ?? ''].fieldValues;
  expect([f1.value, f2.value]).toEqual(['80 guests', 'The walled garden']);
});

test('a contract is complete once everyone who has to sign has signed', async () => {
  const title = 'Garden wedding';
  const file = editorOf(owner, smartFileId(title));
  const {blocks} = await file.view();
  // The first signature block is the client's and the second the member's. Making the second one
  // optional leaves the client as the only person who has to sign.
  const [, own] = blocks.filter(({type}) => type === 'signature_block');
  await file.send('update_block', {block: {block_id: own.block_id, signature: {required: false}}});
  await file.send('publish_flow');
  const contract = {block_id: blocks.find(({type}) => type === 'contract_block')?.block_id, signature: 'Petra'};
  expect((await act(title, 'sign', contract)).status).toBe(200);
  expect(await feedOf('Petra & Milo')).toContain('flow_contract_complete');
  const {actions} = (await owner.get(`m/flow/${smartFileId(title)}`)).body;
  // The optional signature isn't counted at all: the total is 1, not 2 with one of them missing.
  expect(actions.find(({type}: {type: string}) => type === 'Contract')).toMatchObject({
    status: 'completed',
    contract: {signatures_signed: 1, total_signatures: 1},
  });
});

test('once the clients have signed, each colleague whose signature is missing is told once', async () => {
  const title = 'Wedding offer';
  const flow_id = smartFileId(title);
  const {blocks} = (await owner.get(`m/flow/${flow_id}`)).body;
  const contract = blocks.find(({signatures}: View['blocks'][number]) => signatures);
  const [petra, mara] = contract.signatures;
  const others = [ids.member, ids.birthday].map(signee_id => ({...mara, signee_id}));
  // Changes the contract inside `blocks`, so that storing the blocks below stores these four
  // signers. The client has to be unsigned again, because in this file the client has signed
  // before the test begins.
  contract.signatures = [{...petra, signed_on: null}, mara, ...others];
  await server.set('smart_file', flow_id, {blocks});
  expect((await act(title, 'sign', {block_id: contract.block_id, signature: 'Petra'})).status).toBe(200);
  // This colleague is among the signers, but wasn't in the team when the client signed, and so
  // must have received nothing.
  await server.set('user', ids.birthday, {company_ids: [ids.studio]}); // this colleague joins the team only now

  const toldTo = async (name: 'owner' | 'member' | 'birthday') => {
    const {mobile_notifications} = (await (await server.signIn(name)).get('m/notifications', {ctxc: ids.studio})).body;
    const isOfFile = ({mobile_data}: {mobile_data: {flow_id?: string}}) => mobile_data.flow_id === flow_id;
    return mobile_notifications.filter(isOfFile).map(({type}: {type: string}) => type);
  };
  // The owner and the other colleague are told in different ways, and each of them once. Only the
  // owner also hears that the file was opened.
  expect(await toldTo('owner')).toEqual(['flow_countersign_ready', 'flow_viewed']);
  expect(await toldTo('member')).toEqual(['flow_awaiting_countersign']);
  expect(await toldTo('birthday')).toEqual([]);
});

test('nobody can sign for someone else, or twice', async () => {
  const title = 'Wedding offer';
  const {view}: {view: ClientView} = await given(title);
  const contract = {block_id: blockOf(view, 'contract_block'), signature: 'Petra'};
  // The first client has already signed this contract, so this is the second signature by the same
  // person.
  expect((await act(title, 'sign', contract)).status).toBe(409);
  // This person isn't a client of the file, so the name alone doesn't let them sign in someone's
  // place.
  expect((await act(title, 'sign', {...contract, to: personId('Hollis Grant')})).status).toBe(409);
});

// The email to the client depends on the file: while it is in use, its link leads to other times,
// but a canceled file can't offer any, so the client is asked to get in touch.
test.each([
  {file: 'a file', canceled: undefined, advice: 'To choose another time, use your original link.'},
  {file: 'a canceled file', canceled: {canceled_on: instant(0)}, advice: 'Please contact them to find another time.'},
])('a client books a time that nobody else can book then, and the member cancels it in $file', async row => {
  // The ampersand in this name checks that the email escapes it as HTML.
  await server.set('company', ids.studio, {company_name: 'Juniper & Lane'});
  const title = 'Wedding collection';
  const {view}: {view: ClientView} = await given(title);
  const block_id = blockOf(view, 'schedule_container_block') ?? '';
  const [time] = view.freeTimes[block_id];
  const booked = (await act(title, 'book', {block_id, time})).body.view;
  const {session} = booked.reports[block_id];
  expect(session).toMatchObject({sessionName: 'Planning call', isFutureMeeting: true});
  expect((await act(title, 'book', {block_id, time})).status).toBe(409);

  const file = editorOf(owner, smartFileId(title));
  // Removes the page from the draft only. The client still sees the session, so the member has to
  // be able to cancel it even though the draft no longer contains its block.
  await file.send('delete_page', {pageId: view.blocks.find(block => block.block_id === block_id)?.page_id});
  if (row.canceled) await server.set('smart_file', smartFileId(title), {canceled: row.canceled});
  await file.send('cancel_session', {variableId: session.variableId});
  // Canceling frees the time in the calendar and also the booking in the published file. If only
  // one of them were undone, the client couldn't book this time again.
  expect((await given(title)).view.freeTimes[block_id]).toContain(time);
  const [{subject, body}] = await server.outbox();
  expect(subject).toBe('Canceled: Planning call');
  const [start, end] = body.split('</p>');
  // The time zone at the end can have different names, so any word is accepted. The \s before AM
  // or PM also matches the narrow space that some versions of the date formatting put there.
  expect(start).toMatch(
    /^<p>Juniper &amp; Lane canceled your session on \w+day, \w+ \d+, \d{4} at \d+:00\s[AP]M \S+\.$/,
  );
  expect(end).toBe(`<p>${row.advice}`);
});

test("clients can't book a time on the member's day off", async () => {
  const session_duration = {unit_count: 8 * 60, unit_type: 'minutes'}; // from 16:00 until midnight
  await server.set('booking_session', idOf('session Planning call'), {session_duration});
  const daysFree = async () => {
    const {view}: {view: ClientView} = await given('Wedding collection');
    const times = view.freeTimes[blockOf(view, 'schedule_container_block') ?? ''];
    // Only the sessions at 16:00 are compared, since they are the ones that last until midnight.
    // The days are enough then, as there is one such session on each.
    return times
      .map(time => new Date(time))
      .filter(time => time.getHours() === 16)
      .map(dayAt);
  };
  const before = await daysFree();
  // Leaves free days before the days off, so that a session that ends exactly at midnight on the
  // evening before can be checked as well.
  const [first, last] = before.slice(2, 4);
  const path = `users/${owner.id}/calendar_item`;
  const off = {title: 'Day off', all_day: true, date_start: first, date_end: last};
  // The event also has exact times, which don't match its dates in most time zones. For an all-day
  // event only the dates may count, so both days off disappear and all others stay.
  await owner.post(path, {...off, date_time_start: `${first}T22:00:00.000Z`, date_time_end: `${last}T22:00:00.000Z`});
  expect(await daysFree()).toEqual(before.filter(day => day < first || day > last));
});

test('the hours of a booked project are busy for all sessions except its own', async () => {
  const times = async () => {
    const {view}: {view: ClientView} = await given('Wedding collection');
    return view.freeTimes[blockOf(view, 'schedule_container_block') ?? ''];
  };
  const [first, ...others] = await times();
  const takeFirst = async (name: string) => {
    // The hours from 8:30 to 17:00 overlap the sessions at 9:00, 11:00, 14:00 and 16:00, so this
    // project takes up the whole day for everyone else.
    const event = {event_date: dayAt(new Date(first)), event_time_start: '8:30 am', event_time_end: '5:00 pm'};
    await server.set('project', projectId(name), {event: {_id: eventId(name), event_name: name, ...event}});
    return times();
  };
  // This is the project of the file itself, and a session may take place during it, so no time
  // disappears.
  expect(await takeFirst('Hollis & June')).toEqual([first, ...others]);
  const isLater = (time: string) => dayAt(new Date(time)) > dayAt(new Date(first));
  // The same hours in another project remove every time on the first day, not just the first time.
  expect(await takeFirst('Whitaker & Cole Wedding')).toEqual(others.filter(isLater));
});

// Two things are decided separately here: who holds the session, and how long it takes. The
// owner's session takes 45 minutes. A responsible member without one borrows the length from the
// creator's, and if the creator has none either, it is half an hour.
test.each([
  {creator: 'admin', members: ['owner', 'member', 'admin'], hears: 'admin', minutes: 30},
  {creator: 'owner', members: ['member'], hears: 'member', minutes: 45}, // as long as the owner's session
  {creator: 'admin', members: [], hears: 'owner', minutes: 45},
  {creator: 'birthday', members: ['birthday', 'member'], hears: 'member', minutes: 30}, // a former colleague
  {creator: 'birthday', members: ['birthday'], hears: 'owner', minutes: 45},
] as const)(
  'in a project that the $creator began, with $members as members, clients reach the $hears',
  async ({creator, members, hears, minutes}) => {
    const project = projectId('Petra & Milo');
    // The client is always a member of the project too, but is no one whom clients could reach
    // there.
    const member_ids = [...members.map(name => ids[name]), personId('Petra Novak')];
    await server.set('project', project, {creator_id: ids[creator], member_ids});
    const {path} = await bookGardenWedding();
    const {owner_id, date_time_start: start, date_time_end: end} = (await owner.get(path)).body;
    expect([owner_id, Date.parse(end) - Date.parse(start)]).toEqual([ids[hears], minutes * 60_000]);
    // Both inboxes are checked in each row. If the admin is responsible, neither the owner nor the
    // member may get the notification.
    for (const name of ['owner', 'member'] as const) {
      const {mobile_notifications} = (await (await server.signIn(name)).get('m/notifications')).body;
      const isOfFile = ({mobile_data}: {mobile_data: {flow_id?: string}}) =>
        mobile_data.flow_id === smartFileId('Garden wedding');
      // A count of exactly one also rules out that the opening of the file and the booking go to
      // different people or are both told here.
      expect(mobile_notifications.filter(isOfFile)).toHaveLength(name === hears ? 1 : 0);
    }
  },
);

/**
 * Publishes the file, books its first free time as the client, and returns what the tests need to
 * change that meeting. Tests that use this start with one booked session in the calendar and in
 * the file.
 */
async function bookGardenWedding() {
  const title = 'Garden wedding';
  const flow_id = smartFileId(title);
  const file = editorOf(owner, flow_id);
  await file.ask('publish_flow');
  const {view}: {view: ClientView} = await given(title);
  const block_id = blockOf(view, 'schedule_container_block') ?? '';
  await act(title, 'book', {block_id, time: view.freeTimes[block_id][0]});
  const {calendar_items} = (await owner.get(`users/${owner.id}/calendar_items`)).body;
  // A colleague may hold the session, yet the owner's list contains it. It is therefore found by
  // its file and not by its owner.
  const meeting = calendar_items.find((one: {flow_id: string | null}) => one.flow_id === flow_id);
  const path = `users/${owner.id}/calendar_items/${meeting._id}`;
  return {file, flow_id, block_id, path};
}

test('a guest of the project sees which session is booked and when, but not how to reach the client', async () => {
  const {flow_id, block_id, path} = await bookGardenWedding();
  const details = {location: 'Lime Street 4', description: 'Ring twice', video_meeting_link: 'https://video.example/1'};
  await owner.put(path, {...details, phone_call_number: '555-0134'});
  const project = `workspaces/${projectId('Petra & Milo')}`;
  // The guest joins only after the details are stored, so the entry in the feed already contains
  // everything that has to be hidden from them.
  await owner.post(`${project}/members`, {email: demoEmail('birthday'), system_user_type: 'vendor'});
  const guest = await server.signIn('birthday');

  const meetingFor = async (reader: typeof owner) =>
    (await reader.get(`${project}/feed`)).body.feed.feed_items.find(
      ({data}: {data: {action_type: string}}) => data.action_type === 'meeting_updated',
    ).data.calendar_item;
  const facts = ['title', 'all_day', 'date_start', 'date_time_start', 'timezone'];
  // Compares the whole set of keys. A new field of a meeting therefore fails here until someone
  // decides whether guests may read it.
  expect(Object.keys(await meetingFor(guest)).sort()).toEqual(facts.sort());
  expect(await meetingFor(owner)).toMatchObject(details);

  const sessionFor = async (reader: typeof owner) => (await editorOf(reader, flow_id).view()).reports[block_id].session;
  expect(await sessionFor(owner)).toMatchObject({phoneCallNumber: '555-0134', sessionDescription: 'Ring twice'});
  // The client's own page is as limited as the guest's view: it shows when the session starts and
  // what it is called, but none of the details.
  for (const seen of [await sessionFor(guest), (await given('Garden wedding')).view.reports[block_id].session]) {
    expect(seen).toMatchObject({startsAt: expect.any(String), sessionName: expect.any(String)});
    // Searches the whole session as text, so a detail is also found if it stands in a nested or
    // renamed field.
    for (const text of Object.values({...details, phone: '555-0134'})) expect(JSON.stringify(seen)).not.toContain(text);
  }
});

/**
 * The two ways in which a booked session can lose its place. Each `end` does everything up to the
 * loss and checks what must hold on the way, and the tests below then compare the outcome for a
 * coming session and for one that has begun.
 */
const waysToLose = [
  {
    gone: 'page',
    end: async ({file, block_id}: Awaited<ReturnType<typeof bookGardenWedding>>) => {
      const pageId = (await file.view()).blocks.find(block => block.block_id === block_id)?.page_id;
      await file.send('delete_page', {pageId});
      expect(await server.outbox()).toEqual([]); // clients still see the session
      await file.send('publish_after_share');
    },
  },
  {
    gone: 'file',
    end: async ({flow_id}: Awaited<ReturnType<typeof bookGardenWedding>>) => {
      const message = {recipients_ids: [personId('Petra Novak')], email: {subject: 'Again', html_body: 'Again'}};
      // Plans an email about the file far in the future. Deleting the file has to remove it as
      // well, or it would go out about a file that no longer exists.
      await owner.runTask('share_flow', {flow_id, ...message, scheduled_at: '2100-01-01T10:00:00.000Z'});
      expect((await owner.delete(`flow/${flow_id}`)).status).toBe(200);
      const {feed} = (await owner.get(`workspaces/${projectId('Petra & Milo')}/feed`)).body;
      expect(feed.feed_items.filter(({scheduled_for}: {scheduled_for?: string}) => scheduled_for)).toEqual([]);
    },
  },
];

test.each(waysToLose)('deleting its $gone cancels a booked session, and the client is told', async ({end}) => {
  const booked = await bookGardenWedding();
  await end(booked);
  // The meeting is gone from the calendar, and the only email is the one about the cancellation.
  // The planned email must not have been sent instead.
  expect((await owner.get(booked.path)).status).toBe(404);
  expect(await server.outbox()).toMatchObject([{subject: expect.stringMatching(/^Canceled: /)}]);
});

/**
 * Around the present moment, from a minute ago to a minute from now. This is a function, because
 * the times have to be fresh when a test uses them.
 */
const begun = () => ({
  date_time_start: new Date(Date.now() - 60_000).toISOString(),
  date_time_end: new Date(Date.now() + 60_000).toISOString(),
});

test.each(waysToLose)('a session that has begun stays in the calendar without its $gone', async ({gone, end}) => {
  const booked = await bookGardenWedding();
  await owner.put(booked.path, begun());
  await end(booked);
  // Without its file the meeting can't refer to it any longer, so the link is cleared. If only the
  // page is gone, the file still exists and the link stays.
  const flow_id = gone === 'file' ? null : booked.flow_id;
  expect(await owner.get(booked.path)).toMatchObject({status: 200, body: {flow_id}});
  // The client is already in the session, so neither an email nor the feed may say that it was
  // canceled.
  expect(await server.outbox()).toEqual([]);
  expect(await feedOf('Petra & Milo')).not.toContain('meeting_canceled');
});

test('a session that the member moves or deletes in the calendar also changes in its file', async () => {
  const {file, block_id, path} = await bookGardenWedding();
  const session = async () => (await file.view()).reports[block_id].session;
  const [date_time_start, date_time_end] = ['2100-05-01T10:00:00.000Z', '2100-05-01T10:30:00.000Z'];
  await owner.put(path, {date_time_start, date_time_end});
  // The file stores no copy that could stay behind: the moved time shows at once, without
  // publishing anything.
  expect(await session()).toMatchObject({startsAt: date_time_start});
  await owner.delete(path);
  expect(await session()).toBeUndefined();
  const {view}: {view: ClientView} = await given('Garden wedding');
  // After the deletion the client is offered times again, so the booking in the file has to be
  // taken back too.
  expect(view.freeTimes[block_id]).not.toEqual([]);
});

test("only the business itself can move or cancel a client's session, and write to that client", async () => {
  const {file, block_id, flow_id, path} = await bookGardenWedding();
  const booked = (await owner.get(path)).body;
  const {date_time_start, date_time_end, client_id} = booked;
  const stranger = await server.signIn('birthday');
  const plan = async (details: object) =>
    (await stranger.post(`users/${stranger.id}/calendar_item`, {title: 'Mine', date_time_start, ...details})).status;
  // A stranger can plan meetings of their own, but can't attach one to a file or a client of this
  // business. The answer is 404, as if neither existed.
  expect([await plan({flow_id}), await plan({client_id}), await plan({})]).toEqual([404, 404, 200]);
  const [own] = (await stranger.get(`users/${stranger.id}/calendar_items`)).body.calendar_items.filter(
    ({title}: {title: string}) => title === 'Mine',
  );
  // The same must hold for a change, or a stranger could plan a plain meeting first and attach it
  // afterwards.
  for (const change of [{flow_id}, {client_id}]) {
    expect((await stranger.put(`users/${stranger.id}/calendar_items/${own._id}`, change)).status).toBe(404);
  }
  expect((await file.view()).reports[block_id].session).toMatchObject({startsAt: date_time_start});

  const again = {title: 'Again', date_time_start, date_time_end, flow_id, client_id};
  expect((await owner.post(`users/${owner.id}/calendar_item`, again)).status).toBe(200);
  // Older meetings may refer to a file and a client that are gone. The owner sends these ids back
  // unchanged with a new title, and that must not be refused as if they were attached anew.
  await server.set('meeting', booked._id, {flow_id: idOf('a file that is gone'), client_id: idOf('somebody gone')});
  const older = (await owner.get(path)).body;
  expect((await owner.put(path, {...older, title: 'Call'})).status).toBe(200);
});

test("a client isn't asked to book again when the member deletes a session that has begun", async () => {
  const {file, block_id, path} = await bookGardenWedding();
  const session = async () => (await file.view()).reports[block_id].session;
  const missed = begun();
  await owner.put(path, missed);
  const another = {date_time_start: '2100-05-01T10:00:00.000Z', date_time_end: '2100-05-01T10:30:00.000Z'};
  // A session that has begun can still be moved to a later time, for example because the client
  // missed it, and the file follows.
  await owner.put(path, another);
  expect(await session()).toMatchObject({startsAt: another.date_time_start});

  await owner.put(path, missed);
  expect((await owner.delete(path)).status).toBe(200);
  // The meeting leaves the calendar, but the file keeps the session with its old time. It counts
  // as used, so no free times are offered.
  expect(await session()).toMatchObject({startsAt: missed.date_time_start});
  expect((await given('Garden wedding')).view.freeTimes[block_id]).toEqual([]);
});

/**
 * Expires two days after the client first opens the file. Until then there is no started_on, and
 * noteView is what sets it.
 */
const isViewed = {unit_count: 2, unit_type: 'days', start_expire_condition: 'is_viewed', state: 'active'};

test('a file counts as opened when the client opens it, even if the member has signed it before', async () => {
  const title = 'Garden wedding';
  const file = editorOf(owner, smartFileId(title));
  const path = `flow/${smartFileId(title)}/configuration`;
  const startOf = async () =>
    (await owner.get(`m/flow/${smartFileId(title)}`)).body.configuration.auto_expiration.started_on;
  await file.send('publish_flow');
  const [, own] = (await file.view()).blocks.filter(({type}) => type === 'signature_block');
  const signature = {signature: 'Mara Lind', signatureType: 'typed', updateType: 'active'};
  // The signature of the member moves the file along without the client. This must not count as a
  // sign that the client has seen it, so started_on is still missing afterwards.
  await file.send('update_signature', {...signature, blockId: own.block_id});
  await owner.put(path, {auto_expiration: isViewed});
  expect(await startOf()).toBeUndefined();

  await given(title);
  const start = await startOf();
  expect([start, await feedOf('Petra & Milo')]).toEqual([expect.any(String), expect.arrayContaining(['flow_viewed'])]);
  // A later visit finds viewed_at already set and changes nothing: the expiration keeps its first
  // start, and the feed gets no second entry.
  await server.set('smart_file', smartFileId(title), {status: 'completed'});
  await given(title);
  const told = (await feedOf('Petra & Milo')).filter((type: string) => type === 'flow_viewed');
  expect([await startOf(), told.length]).toEqual([start, 1]);
});

// Decides from older data whether a client has seen the file. An action by the client proves it,
// and so do the statuses viewed and completed, unless viewed_at is explicitly null. A file in
// progress without any action by the client is still unseen.
test.each([
  {before: {status: 'sent'}, isNews: true},
  {before: {status: 'in_progress'}, isNews: true},
  {before: {status: 'in_progress', client_acted_at: '2026-01-01T10:00:00.000Z'}, isNews: false},
  {before: {status: 'viewed'}, isNews: false},
  {before: {status: 'completed'}, isNews: false},
  // Completed without the client: paid in cash, and signed by the member.
  {before: {status: 'completed', viewed_at: null}, isNews: true},
])('a client opens a file that was $before, and the member is told: $isNews', async ({before, isNews}) => {
  const title = 'Plan of the day';
  await server.set('smart_file', smartFileId(title), before);
  await given(title);
  expect((await feedOf('Whitaker & Cole Wedding')).includes('flow_viewed')).toBe(isNews);
  const {status} = (await owner.get(`m/flow/${smartFileId(title)}`)).body;
  // Only a file that was just sent moves on to viewed. A file in progress or completed is further
  // along and must not fall back.
  expect(status).toBe(before.status === 'sent' ? 'viewed' : before.status);
});

test("the member is told only once that a client has opened a file, even if an older file doesn't store it", async () => {
  const title = 'Plan of the day';
  // The second round stores a file that claims it was never opened. The entry from the first round
  // is still in the feed, and noteView looks there before it tells the member.
  for (const kept of [{status: 'sent'}, {status: 'in_progress', viewed_at: null}]) {
    await server.set('smart_file', smartFileId(title), kept);
    await given(title);
  }
  const told = (await feedOf('Whitaker & Cole Wedding')).filter((type: string) => type === 'flow_viewed');
  expect(told).toHaveLength(1);
});

test('answers are stored as text', async () => {
  const title = 'Questions before the day';
  const {view}: {view: ClientView} = await given(title);
  const id = view.blocks[1].connected_variable_id ?? '';
  // Ends a script element and starts another, to check that the answer comes back letter by letter
  // and doesn't break the page that carries it as data.
  const nasty = '</script><script>steal()</script>';
  await act(title, 'answer', {page_id: 'page-1', answers: {[id]: nasty, other: 'x'}});
  const again = await given(title);
  expect(again.view.answers[id]).toBe(nasty);
  // The id `other` belongs to no question of this file, so its text isn't kept as an answer.
  expect(again.view.answers).not.toHaveProperty('other');
});

/**
 * The variables of the questions on one page, in the order of the blocks. A block that asks
 * nothing gives an empty string, which keeps the places in the list.
 */
const questionsOn = ({page_id}: {page_id?: unknown}, {blocks}: View) =>
  blocks.filter(block => block.page_id === page_id).map(({connected_variable_id = ''}) => connected_variable_id);

test('several clients can answer different questions, until the questions are deleted', async () => {
  const title = 'Questions before the day';
  const {view}: {view: ClientView} = await given(title);
  const [page] = view.pages;
  const [place, guests] = questionsOn(page, view);
  const answer = (name: string, answers: object) =>
    send(title, 'answer', {page_id: page.page_id, answers, to: personId(name)});
  await answer('June Abara', {[place]: 'At home'});
  // The second request doesn't mention the first question. Its answer has to survive, because each
  // client sends only what they have filled in.
  const {answers} = (await answer('Hollis Grant', {[guests]: 'Everybody'})).body.view;
  expect(answers).toMatchObject({[place]: 'At home', [guests]: 'Everybody'});

  const file = editorOf(owner, smartFileId(title));
  await file.send('delete_page', {pageId: page.page_id});
  await file.send('publish_after_share');
  // No question is left on this page, and answer refuses instead of accepting a text that nobody
  // asks for any longer.
  expect((await answer('June Abara', {[place]: 'At the farm'})).status).toBe(409);
});

test('a page without any answer is not completed, and the member hears nothing about it', async () => {
  const title = 'Questions before the day';
  const {view}: {view: ClientView} = await given(title);
  const page = view.pages[1];
  const [song] = questionsOn(page, view);
  const before = [await feedOf('Hollis & June'), (await owner.get(`m/flow/${smartFileId(title)}`)).body];
  const answer = (text: string) => act(title, 'answer', {page_id: page.page_id, answers: {[song]: text}});
  // A single space is trimmed to nothing. The request succeeds, but answer returns false before it
  // stores anything, so both the feed and the complete file stay equal to what they were.
  const {status, body} = await answer(' ');
  expect([status, body.view.isSubmitted]).toEqual([200, view.isSubmitted]);
  expect([await feedOf('Hollis & June'), (await owner.get(`m/flow/${smartFileId(title)}`)).body]).toEqual(before);

  await answer('A waltz');
  // Clearing an answer that was stored is a real change: it becomes null, and the page stays
  // submitted.
  expect((await answer('')).body.view).toMatchObject({answers: {[song]: null}, isSubmitted: [page.page_id]});
});

test("a client can't replace an answer that their page hasn't shown", async () => {
  const title = 'Questions before the day';
  const {view}: {view: ClientView} = await given(title);
  const [page] = view.pages;
  const [place, guests] = questionsOn(page, view);
  const answer = async (answers: object, shown?: object) =>
    (await act(title, 'answer', {page_id: page.page_id, answers, shown})).body;
  const farm = String(view.answers[place]);
  // The line break and the link check that the message quotes the answer as the client wrote it,
  // and not in the form in which a page would show it.
  const dog = `Two friends\nand a dog: ${server.url}/dog`;
  await answer({[guests]: `${dog} `}, {[guests]: ['']});

  const mine = {[place]: 'At home', [guests]: 'Everybody'};
  // The page has shown the current answer to the first question, but still an empty one for the
  // second. One such conflict refuses the whole request, so the first answer isn't saved either.
  const {error_message} = await answer(mine, {[place]: [farm], [guests]: ['']});
  expect(error_message).toBe(`Someone else has already answered: “${dog}”. Send again to replace it.`);
  expect((await given(title)).view.answers).toMatchObject({[place]: farm, [guests]: dog});

  // The texts that the page knows include one with a space at its end. Both sides are trimmed
  // before they are compared, so it still matches the stored answer.
  const known = {[place]: [farm], [guests]: ['', `${dog} `]}; // sent by this page, but the response got lost
  expect((await answer(mine, known)).view.answers).toMatchObject(mine);
  // What the page has shown is out of date here, but the stored answers are already the same as
  // the new ones, so nothing would get lost.
  expect((await answer(mine, {[guests]: ['']})).view.answers).toMatchObject(mine);
  // An older page, which doesn't send what it has shown.
  expect((await answer({[guests]: 'Nobody'})).view.answers[guests]).toBe('Nobody');

  // This has 5,009 characters. The message has to quote all of them, because a shortened quote
  // couldn't be matched with the stored answer.
  const long = `${'a'.repeat(4999)} and so on`;
  const kept = (await answer({[guests]: long}, {[guests]: ['Nobody']})).view.answers[guests];
  // The page recognizes the answer by this text.
  expect((await answer(mine, {[guests]: ['']})).error_message).toContain(`“${kept}”`);
  expect((await answer({[guests]: long}, {[guests]: ['', long]})).view.answers[guests]).toBe(kept);
});

test("an answer isn't saved if its question has changed since the client read it", async () => {
  const title = 'Questions before the day';
  const file = editorOf(owner, smartFileId(title));
  const {view}: {view: ClientView} = await given(title);
  const [page] = view.pages;
  const [place, guests] = questionsOn(page, view);
  const blockOfQuestion = (id: string) => view.blocks.find(block => block.connected_variable_id === id);
  // The questions as the client read them, by the id of their variable. The server compares these
  // with the current ones to notice a change.
  const read = Object.fromEntries([place, guests].map(id => [id, String(blockOfQuestion(id)?.content?.question)]));
  const answer = async (answers: object, questions?: object) =>
    (await act(title, 'answer', {page_id: page.page_id, answers, questions})).body;
  const reword = async (id: string, value: string) => {
    await file.send('edit_text', {blockId: blockOfQuestion(id)?.block_id, field: 'question', value});
    await file.send('publish_after_share');
  };

  // wordsIn ignores capital letters, spaces and punctuation, so this has the same three words as
  // before and doesn't count as a change.
  await reword(guests, ' who is there -  '); // still the same question
  expect((await answer({[guests]: 'Everybody'}, read)).view.answers[guests]).toBe('Everybody');
  await reword(guests, 'Who must not come?');
  // The first response got lost.
  expect((await answer({[guests]: 'Everybody'}, read)).view.answers[guests]).toBe('Everybody');
  // Only the second question has changed, but the answer to the first isn't saved either. The
  // client can then send both again as one.
  expect((await answer({[place]: 'At home', [guests]: 'My aunt'}, read)).error_message).toBe(
    'A question has changed: “Who must not come?”. If your answer still fits, send it again.',
  );
  expect((await given(title)).view.answers).toMatchObject({[place]: view.answers[place], [guests]: 'Everybody'});
  // Now the page sends the new wording, which shows that the client has read it, so a different
  // answer is accepted.
  const now = {...read, [guests]: 'Who must not come?'};
  expect((await answer({[guests]: 'My uncle'}, now)).view.answers[guests]).toBe('My uncle');
  // An older page, which doesn't send its questions.
  expect((await answer({[guests]: 'Nobody'})).view.answers[guests]).toBe('Nobody');

  await file.send('delete_block', {blockId: blockOfQuestion(place)?.block_id});
  await file.send('publish_after_share');
  // The first question no longer exists, but the client still answers it. The other answer is
  // saved as usual, and this one goes to the former answers with the question as the client read
  // it.
  const mine = {[place]: 'By the lake', [guests]: 'My aunt'};
  for (const _ of ['sent', 'sent again'])
    expect((await answer(mine, now)).view.answers).toMatchObject({[guests]: 'My aunt'});
  // The first entry is the answer that was stored when the question was deleted. The text sent
  // twice appears once, because equal entries are joined.
  expect((await file.view()).formerAnswers).toEqual([
    {question: read[place], answer: view.answers[place]},
    {question: read[place], answer: 'By the lake'},
  ]);
});

// The limit counts characters as people see them: the flower takes two units in a JavaScript
// string, so 20,000 of them have a length of 40,000 and are still accepted. One letter more than
// 20,000 is refused.
test.each([
  {letter: 'a', letters: 20_000, status: 200},
  {letter: '🌷', letters: 20_000, status: 200},
  {letter: 'a', letters: 20_001, status: 413},
])(
  'a long answer is saved completely, or refused before anything is saved: $letters × $letter',
  async ({letter, letters, status}) => {
    const title = 'Questions before the day';
    const {view}: {view: ClientView} = await given(title);
    const [page] = view.pages;
    const [place, guests] = questionsOn(page, view);
    const long = letter.repeat(letters);
    const sent = await act(title, 'answer', {
      page_id: page.page_id,
      answers: {[place]: 'At home', [guests]: ` ${long}\n`},
    });
    expect(sent.status).toBe(status);
    const {answers} = (await given(title)).view;
    // Compares first and then checks the result, so a failure doesn't print 20,000 letters twice.
    if (status === 200) expect(answers[guests] === long).toBe(true);
    else {
      expect(sent.body.error_message).toBe(
        'What you wrote under “Who is there?” is too long: 20,001 characters. The limit is 20,000.',
      );
      // The short answer to the other question was fine, but it must not be saved when the long
      // one is refused.
      expect(answers).toEqual(view.answers);
    }
  },
);

test("a client can't replace a choice that their page hasn't shown", async () => {
  const title = 'Anniversary offer';
  const {view}: {view: ClientView} = await given(title);
  const [{block_id, content}] = view.blocks;
  const [halfDay, prints] = (content?.items as {_id: string; name: string}[]) ?? [];
  const choose = async (items: string[], seen: object = {}) =>
    (await act(title, 'choose', {block_id, items, ...seen})).body;
  // With null the page says that it has seen no choice yet. The time that comes back identifies
  // this choice in later requests.
  const first = (await choose([halfDay._id], {chosen_on: null})).view.blocks[0].chosen_on;

  const refused = await choose([prints._id], {chosen_on: null});
  expect(refused.error_message).toBe(`Someone else has already chosen “${halfDay.name}”. To change it, choose again.`);
  const chosen = ({view}: {view: ClientView}) => view.blocks[0].content?.chosen;
  expect(chosen(await choose([halfDay._id], {chosen_on: null}))).toEqual([halfDay._id]); // the first response got lost
  // Sending the same choice again has given it a new time, so the first one is already out of
  // date, and the page has to load the file again.
  expect(await choose([prints._id], {chosen_on: first})).toHaveProperty('error_message');
  const both = [prints._id, halfDay._id];
  // The time is out of date, but the page has itself sent exactly the stored choice before. Only
  // its response got lost, so there is nobody else to protect.
  expect(chosen(await choose(both, {chosen_on: '', sent: [halfDay._id]}))).toHaveLength(2);
  // The ids are joined in another order than they are stored. isOwnChoice compares them as sets,
  // so this still counts as the same choice.
  expect(chosen(await choose([prints._id], {chosen_on: '', sent: [both.join()]}))).toEqual([prints._id]);
  // Without chosen_on the server can't tell what the page has shown, and accepts the choice as it
  // always did for such pages.
  expect(chosen(await choose([halfDay._id]))).toEqual([halfDay._id]);
});

test('the member sees the services of the published invoice as chosen, while they change the draft', async () => {
  const title = 'Anniversary offer';
  const file = editorOf(owner, smartFileId(title));
  const {view}: {view: ClientView} = await given(title);
  const [halfDay, prints] = itemsOf(view.blocks[0]);
  await act(title, 'choose', {block_id: view.blocks[0].block_id, items: [halfDay._id]});
  const blockId = view.blocks.find(({type}) => type === 'services_block')?.block_id;
  // Replaces the chosen service by a line that is typed in by hand with the name of another. After
  // publishing, the invoice rather than the client's former choice says what is chosen.
  await file.send('delete_block', {blockId: halfDay._id});
  await file.send('invoice_services_create_new', {blockId, name: btoa(prints.name)});
  await file.send('publish_after_share');
  // This line exists only in the draft, so it must not appear among the responses yet.
  await file.send('invoice_services_create_new', {blockId, name: btoa(halfDay.name)});
  const {blocks = []} = (await file.view()).responses ?? {};
  expect(chosenOf(blocks[0], blocks)).toMatchObject([{name: prints.name}]);
});

// The server has to know which services the client saw as chosen, because only a newly chosen one
// is added to the invoice. In the first row the removed service isn't among them, so it counts as
// new. In the other two the stored choice is used, which still contains it, and the member's
// removal stands.
test.each([
  {about: 'was chosen again', seen: ([kept]: string[]) => ({shown: [kept]}), isBack: true},
  {about: "comes from an older page, which doesn't send what it has shown", seen: () => ({}), isBack: false},
  {about: 'is sent again because the response got lost', seen: () => ({shown: [], chosen_on: ''}), isBack: false},
])('a service that the member has removed is charged again if it $about: $isBack', async ({seen, isBack}) => {
  const title = 'Anniversary offer';
  const {view}: {view: ClientView} = await given(title);
  const [offer] = view.blocks;
  const items = itemsOf(offer).map(({_id}) => _id);
  const choose = (how: object) => act(title, 'choose', {block_id: offer.block_id, items, ...how});
  await choose({shown: [], chosen_on: ''});
  const file = editorOf(owner, smartFileId(title));
  // Takes the second service off the invoice, while the choice stored in the offer still lists
  // both.
  await file.send('delete_block', {blockId: items[1]});
  await file.send('publish_after_share');

  const {blocks} = (await choose(seen(items))).body.view as ClientView;
  const lines = itemsOf(blocks.find(({type}) => type === 'services_block'));
  expect(lines.map(({_id}) => _id)).toEqual(isBack ? items : items.slice(0, 1));
});

test('a service that a client deselects and chooses again is charged, even if the response in between got lost', async () => {
  const title = 'Anniversary offer';
  const [offer] = (await given(title)).view.blocks;
  const items = itemsOf(offer).map(({_id}) => _id);
  const choose = async (chosen: string[], how: object) =>
    (await act(title, 'choose', {block_id: offer.block_id, items: chosen, ...how})).body.view.blocks as Block[];
  const [{chosen_on}] = await choose(items, {shown: [], chosen_on: ''});
  // This is what the page knows after the first choice. It stays the same in the next two
  // requests, as if the response between them had never arrived.
  const seen = {shown: items, chosen_on};
  await choose(items.slice(0, 1), seen);
  // The page still believes that both are chosen. Since it has sent the latest choice itself, the
  // stored one counts instead, which has only the first service, so the second is charged again.
  const blocks = await choose(items, {...seen, sent: [items[0]]});
  expect(itemsOf(blocks.find(({type}) => type === 'services_block'))).toHaveLength(2);
});

test('a completed file counts the pages that were only read, but not those that still ask for something', async () => {
  const title = 'Spring prints';
  const file = editorOf(owner, smartFileId(title));
  // Returns the status of the file, followed by whether each page counts as submitted, in the
  // order of the pages.
  const filled = async () => {
    const {status, pages_info} = (await owner.get(`m/flow/${smartFileId(title)}`)).body;
    return [status, ...pages_info.map(({is_submitted}: {is_submitted: boolean}) => is_submitted)];
  };
  await file.send('add_page', {pageTitle: 'Thank you'});
  await file.send('publish_after_share');
  expect(await filled()).toEqual(['sent', false, false]);
  const {view}: {view: ClientView} = await given(title);
  const [{blockId: payment}] = view.reports[view.blocks[0].block_id].paymentBlocks as {blockId: string}[];
  await act(title, 'pay', {payment, method: 'card'});
  // The second page asks for nothing, so nobody could ever submit it. It counts as done once the
  // rest of the file is completed.
  expect(await filled()).toEqual(['completed', true, true]);
  await file.send('create_block', {type: 'contract_block', siblingId: `root-${view.pages[1].page_id}`});
  // The contract is only in the draft and takes the page back to unfinished, while the status of
  // the file stays completed.
  expect(await filled()).toEqual(['completed', true, false]);
});

test('a completed file is in progress again once clients have to approve its changed contract', async () => {
  const flow_id = smartFileId('Wedding booking');
  const file = editorOf(owner, flow_id);
  const progress = async () => {
    const {status, pages_info} = (await owner.get(`m/flow/${flow_id}`)).body;
    return [status, pages_info[0].is_submitted];
  };
  await file.send('add_page', {pageTitle: 'Thank you'});
  await file.ask('publish_flow');
  expect(await progress()).toEqual(['completed', true]);
  const text = (await file.view()).blocks.find(({type}) => type === 'contract_html_block');
  await file.send('edit_text', {blockId: text?.block_id, field: 'html', value: '<p>And a dog.</p>'});
  // The clients haven't received the new text yet, so there is nothing for them to approve, and
  // the file stays completed.
  expect(await progress()).toEqual(['completed', true]);
  await file.send('publish_after_share');
  expect(await progress()).toEqual(['in_progress', false]);
});

test('clients approve a contract that was changed after they signed, which completes the file again', async () => {
  const title = 'Wedding booking';
  const flow_id = smartFileId(title);
  const file = editorOf(owner, flow_id);
  // Runs for one day from the time the file was sent. It stays active throughout, and the clients
  // must still be able to sign each new version of the contract.
  const after_sent = {unit_count: 1, unit_type: 'days', start_expire_condition: 'after_sent', state: 'active'};
  await server.set('smart_file', flow_id, {configuration: {auto_expiration: after_sent}});
  const rewrite = async (html: string) => {
    const text = (await file.view()).blocks.find(({type}) => type === 'contract_html_block');
    await file.send('edit_text', {blockId: text?.block_id, field: 'html', value: html});
  };
  // The member signs first and the client second, so it is the client's signature that completes
  // the file. Called twice, once for each published text.
  const signAll = async () => {
    const own = (await file.view()).blocks.find(({content}) => content?.signee_id === owner.id);
    const signature = {signature: 'Mara Lind', signatureType: 'typed', updateType: 'active'};
    expect((await file.send('update_signature', {...signature, blockId: own?.block_id})).status).toBe(200);
    const {view} = await given(title);
    const {status} = await act(title, 'sign', {block_id: blockOf(view, 'contract_block'), signature: 'Nora'});
    expect([status, (await owner.get(`m/flow/${flow_id}`)).body.status]).toEqual([200, 'completed']);
  };
  await rewrite('<p>And a dog.</p>');
  await file.send('publish_after_share');
  await rewrite('<p>And a cat.</p>'); // a new draft, while they sign the published text
  await signAll();
  const {feed} = (await owner.get(`workspaces/${projectId('Whitaker & Cole Wedding')}/feed`)).body;
  // The signatures apply to the text that was published, although a newer draft exists. The file
  // had been completed before, so the entry says so.
  expect(feed.feed_items[0].data).toMatchObject({action_type: 'flow_completed', recompleted: true});

  await file.send('publish_after_share');
  const {view}: {view: ClientView} = await given(title);
  const contract = view.blocks.find(({type}) => type === 'contract_block');
  // Publishing the newer text asks both to sign once more. Their earlier signatures aren't simply
  // dropped: was_signed still tells that they had agreed to a former text.
  expect(contract?.signatures).toMatchObject([{was_signed: true}, {was_signed: true}]);
  expect((await owner.get(`m/flow/${flow_id}`)).body.status).toBe('in_progress');
  await signAll();
});

test('a payment that the member has undone completes the file again once the client pays', async () => {
  const title = 'Spring prints';
  const {view}: {view: ClientView} = await given(title);
  const [{blockId: payment}] = view.reports[view.blocks[0].block_id].paymentBlocks as {blockId: string}[];
  const file = editorOf(owner, smartFileId(title));
  const byHand = {paymentBlockId: payment, paymentData: {charge_description: 'Cash'}};
  // Recording the payment completes the file and undoing it opens the file again. The later
  // payment by card is therefore a second completion, even though the client has never paid
  // before.
  for (const command of ['mark_as_paid', 'undo_mark_as_paid']) await file.send(command, byHand);
  await act(title, 'pay', {payment, method: 'card'});
  const {feed} = (await owner.get(`workspaces/${projectId('Brandt Family Spring Session')}/feed`)).body;
  expect(feed.feed_items[0].data).toMatchObject({action_type: 'flow_completed', recompleted: true});
});

test("a client who opens a file that isn't for clients sees a message", async () => {
  // One of these files exists but isn't for clients, and the other doesn't exist. Both give the
  // same answer, so a visitor can't tell the difference.
  for (const title of ['Second photographer', 'No such file']) {
    expect([title, Object.keys(await given(title))]).toEqual([title, ['message']]);
    expect((await act(title, 'view')).status).toBe(404);
  }
});

test('someone who opens a link for several clients can read the file, and has to select their name before they act', async () => {
  const title = 'Questions before the day';
  await server.set('smart_file', smartFileId(title), {status: 'sent'});
  const {view}: {view: ClientView} = await given(title);
  // The link doesn't say who opens it, so visitor is null, and the page offers the three clients
  // to choose from.
  expect([view.visitor, view.clients.length]).toEqual([null, 3]);
  const answer = async (to?: string) => (await send(title, 'answer', {page_id: 'page-1', answers: {}, to})).status;
  // Neither a missing name nor someone who isn't a client of this file is accepted.
  expect([await answer(), await answer(personId('Petra Novak'))]).toEqual([409, 409]);
  // The request contains no answers, but the page already has one, so this still submits the page
  // and is reported under the client's name.
  expect(await answer(personId('June Abara'))).toBe(200);

  const {feed} = (await owner.get(`workspaces/${projectId('Hollis & June')}/feed`)).body;
  const told = feed.feed_items.map(({data}: {data: {user?: {full_name: string}}}) => data.user?.full_name);
  // The newest entry comes first. The visit before it was by someone without a name, and the feed
  // calls that person by the general name from applyClientAction.
  expect(told.slice(0, 2)).toEqual(['June Abara', 'A client']);
});

test('a file that requires a code can only be used by the person who got the code', async () => {
  const title = 'Plan of the day';
  const [nora, theo] = ['Nora Whitaker', 'Theo Cole'].map(personId);
  for (const locked of [title, 'Wedding booking']) {
    // The second file is locked as well, so that a pass for the first can be tried on it at the
    // end.
    await server.set('smart_file', smartFileId(locked), {configuration: {require_authentication: true}});
  }
  const opened = await given(title);
  const clients = [expect.objectContaining({_id: nora}), expect.anything()];
  const file = {accent_color: expect.any(String), company: expect.objectContaining({company_name: expect.any(String)})};
  // toEqual allows no other keys, so the response can't carry the title, the blocks or the answers
  // before the code is entered.
  expect(opened).toEqual({needsCode: true, file, clients}); // without any content of the file
  expect(await server.outbox()).toEqual([]);

  // Choosing a name is what sends the email. The pass that comes back stands for this file and
  // this person, but isn't enough without the code.
  const {pass} = await given(title, theo);
  const body = 'Your code to open “Plan of the day” from Juniper Lane Studio is 123456.';
  expect(await server.outbox()).toMatchObject([{to: expect.stringMatching(/^theo/), body}]);
  const view = (sent: object) => send(title, 'view', sent);
  // The right code for the wrong person, without a pass, opens nothing. Neither does the pass with
  // no code or with a wrong one.
  expect((await view({to: nora, code: '123456'})).status).toBe(403);
  expect((await view({pass})).status).toBe(403);
  expect((await view({pass, code: '000000'})).status).toBe(403);
  // The visitor comes from the pass, so a different `to` in the same request can't turn one client
  // into another.
  expect((await view({pass, code: '123456', to: nora})).body.view.visitor._id).toBe(theo);
  // Once the code was right, the pass is enough by itself, and the client isn't asked for it on
  // each request.
  expect((await view({pass, to: nora})).body.view.visitor._id).toBe(theo);
  expect((await send('Wedding booking', 'view', {pass})).status).toBe(403);
});

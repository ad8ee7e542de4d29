/*
 * Tests the life of smart files through the requests that the apps send: creating, sharing,
 * scheduling, expiring, paying and deleting. The tests start from seeded files, which they find by
 * title, and read them again after each step, so they check what was stored and not just a
 * response. Where time or a client's action matters, `server.set` writes the needed state directly
 * into a record. Several tests compare the draft with the published version, since a member can go
 * on editing after clients have seen or signed a file.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {day, instant} from '../days';
import {dataOf, editorOf} from '../page/testing';
import {itemsOf} from '../records/invoices';
import {newItem} from '../records/items';
import type {Block} from '../records/smartFiles';
import {stageId} from '../records/stages';
import {ids} from '../seed/ids';
import {projectId} from '../seed/projects';
import {smartFileId} from '../seed/smartFiles';
import {idOf} from '../storage/ids';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  // The order matters: a session is itself a stored record, so the owner signs in after the reset.
  await server.reset();
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

const fileNamed = async (title: string) => (await owner.get(`m/flow/${smartFileId(title)}`)).body;

test('a file lists what its client still has to do', async () => {
  const {actions, flow_url, project} = await fileNamed('Wedding collection');
  // The list follows the pages of the file. A contract with one of two signatures, or an invoice
  // with one of three payments, is in progress rather than completed.
  expect(actions).toEqual([
    {type: 'Services', status: 'completed', service: {}, page_number: 2},
    {type: 'Contract', status: 'in_progress', contract: {signatures_signed: 1, total_signatures: 2}, page_number: 3},
    {type: 'Invoice', status: 'in_progress', invoice: {payments_paid: 1, total_payments: 3}, page_number: 4},
    {type: 'Scheduler', status: 'pending', schedule: {}, page_number: 5},
    {type: 'Payment', status: 'pending', page_number: 6},
  ]);
  expect(flow_url).toBe(`${server.url}/flow/${smartFileId('Wedding collection')}`);
  expect(project).toEqual({event_name: 'Hollis & June'});
});

test('every state of a payment has its own status, and three payments of the monthly invoice were sent', async () => {
  const {variables} = await fileNamed('Remaining payments');
  const states = variables.map(({value}: {value: {payment_status: string}}) => value.payment_status);
  // A set drops duplicates, so two states with the same status would make it smaller than 19.
  expect(new Set(states).size).toBe(19);

  const album = await fileNamed('Album payments');
  expect(album.sent_invoices.map((sent: {payment_status: string}) => sent.payment_status)).toEqual([
    'PAID',
    'PAID',
    'UPCOMING',
  ]);
  const path = `flow/${album._id}/recurring_payments`;
  // The invoice has six payments in all. Three were sent, so with `past` turned off the other
  // three remain.
  expect((await owner.get(path, {past: false, future: true})).body).toHaveLength(3);
});

const emailWith = (html_body: string) => ({subject: 'For you', html_body});
const gala = async () => (await owner.get(`m/workspaces/${projectId('Rosewood Gala')}`)).body;

test('sharing a draft sends it, whether its email is encoded or not, and a preview changes nothing', async () => {
  const {members, stage_id} = await gala();
  // Leaves out the first member of the project, so that the email goes to the client alone.
  const recipients_ids = members.map(({_id}: {_id: string}) => _id).slice(1);
  const flow_id = smartFileId('Gala offer');
  // A preview goes to the member who asks for it. The file has to stay an unpublished draft, and
  // the project has to keep its stage.
  await owner.runTask('share_flow', {flow_id, recipients_ids: [owner.id], email: emailWith('Hi'), is_preview: true});
  expect(await fileNamed('Gala offer')).toMatchObject({status: 'draft', is_published: false});
  expect(await gala()).toMatchObject({stage_id});
  // This is base64 of UTF-16 text. The outbox must contain the decoded words, while the plain "Hi"
  // of the preview has to arrive unchanged.
  const encoded = Buffer.from('<p>Please sign</p>', 'utf16le').toString('base64');
  const task = await owner.runTask('share_flow', {flow_id, recipients_ids, email: emailWith(encoded)});
  expect(task.pending_task_state).toBe('finished');
  expect(await fileNamed('Gala offer')).toMatchObject({status: 'sent', is_published: true});
  expect(await server.outbox()).toMatchObject([
    {to: 'owner@demo.example', body: 'Hi'},
    {to: 'rosalind.achterberg@mail.example', body: '<p>Please sign</p>'},
  ]);

  // The request itself succeeds, and the failure is reported in the state of the task.
  const nobody = await owner.runTask('share_flow', {flow_id, recipients_ids: [], email: emailWith('Hi')});
  expect(nobody).toMatchObject({
    pending_task_state: 'aborted',
    pending_task_error_message: 'This project has no participants to send the file to.',
  });
});

test('a file that is scheduled stays a draft and can be canceled, and its project leaves the inquiry stage', async () => {
  const project = await gala();
  const recipients_ids = [project.members[1]._id];
  const flow_id = smartFileId('Gala offer');
  // A date this far away keeps the email waiting during the whole test.
  const scheduled_at = '2100-01-01T10:00:00.000Z';
  await owner.runTask('share_flow', {flow_id, recipients_ids, email: emailWith('Later'), scheduled_at});
  expect(await fileNamed('Gala offer')).toMatchObject({status: 'draft', scheduled_to_be_sent: scheduled_at});
  // The stage already changes when the sending is scheduled, not only when the email goes out.
  expect(await gala()).toMatchObject({stage_id: stageId(ids.studio, '_FOLLOW_UP_')});

  await owner.put(`flow/${flow_id}/remove_schedule_send`);
  expect((await fileNamed('Gala offer')).scheduled_to_be_sent).toBeNull();
  const {feed} = (await owner.get(`workspaces/${project._id}/feed`)).body;
  // Canceling also has to remove the waiting email from the project's feed.
  expect(feed.feed_items.filter(({scheduled_for}: {scheduled_for?: string}) => scheduled_for)).toEqual([]);
});

test("a scheduled email is sent only once, and doesn't publish changes that were made after it was written", async () => {
  const project = await gala();
  const flow_id = smartFileId('Gala offer');
  const share = {flow_id, recipients_ids: [project.members[1]._id], email: emailWith('Here it is')};
  const later = {...share, scheduled_at: '2100-01-01T10:00:00.000Z'};
  const feed = async () => (await owner.get(`workspaces/${project._id}/feed`)).body.feed.feed_items;
  const waiting = async () => (await feed()).filter(({scheduled_for}: {scheduled_for?: string}) => scheduled_for);
  await owner.runTask('share_flow', later);
  await owner.runTask('share_flow', share);
  // Sharing at once replaces the scheduled email: nothing is waiting any longer, and one email
  // went out instead of two.
  expect([await waiting(), (await server.outbox()).length]).toEqual([[], 1]);

  await owner.runTask('share_flow', later);
  const file = editorOf(owner, flow_id);
  // This page is added after the email was scheduled, so sending the email must not publish it.
  await file.send('add_page', {pageTitle: 'Half a page'});
  // Clearing `shared_at` shows that the sending really sets it again. The next line moves the
  // scheduled time into the past, so that the email is due.
  await server.set('smart_file', flow_id, {shared_at: null});
  await server.set('feed_item', (await waiting())[0]._id, {scheduled_for: instant(-1)});
  expect([await waiting(), (await server.outbox()).length]).toEqual([[], 2]);
  // `has_pending_changes` proves that the added page is still only in the draft.
  const sent = {shared_at: expect.any(String), scheduled_to_be_sent: null, has_pending_changes: true};
  expect(await fileNamed('Gala offer')).toMatchObject(sent);
  // The email has already been sent, so there is no schedule left to remove.
  expect((await owner.put(`flow/${flow_id}/remove_schedule_send`)).status).toBe(409);
});

test("a file and its project can't be deleted once something was signed or paid", async () => {
  const booked = await owner.delete(`flow/${smartFileId('Contract')}`);
  // A signature counts as a booking, and the project that contains the file can't be deleted
  // either.
  expect([booked.status, booked.body.error_message]).toEqual([409, 'Cannot delete a booked smart file']);
  const hale = `workspaces/${projectId('Hale Wedding')}`;
  expect((await owner.get(`${hale}/is_deletable`)).body).toEqual({is_deletable: false});
  expect((await owner.delete(hale)).status).toBe(409);

  // It still can't be deleted after its contract was changed in an unpublished draft.
  const file = editorOf(owner, smartFileId('Contract'));
  const {blocks} = await file.view();
  const [contract, text] = blocks;
  await file.send('edit_text', {blockId: text.block_id, field: 'html', value: '<p>Other words</p>'});
  // Changing the words clears the signature in the draft. The refusals below must therefore come
  // from the version that the client signed.
  expect((await file.view()).blocks[0].signatures?.[0].signed_on).toBeNull();
  expect((await owner.delete(`flow/${smartFileId('Contract')}`)).status).toBe(409);
  // Removing the contract's block would be a way around the rule, so it is refused as well.
  expect((await file.send('delete_block', {blockId: contract.block_id})).status).toBe(409);
  expect((await owner.delete(hale)).status).toBe(409);

  // Nothing was signed or paid in this file, so it can go. The feed keeps a note with its title.
  await owner.delete(`flow/${smartFileId('Anniversary offer')}`);
  const {flows, feed} = (await owner.get(`m/workspaces/${projectId('Okafor Anniversary Dinner')}`)).body;
  expect(flows).toEqual([]);
  expect(feed.feed_items[0].data).toMatchObject({action_type: 'flow_deleted', title: 'Anniversary offer'});
});

test('a file expires when the member ends it or its time is over, and can be reopened', async () => {
  const path = `flow/${smartFileId('Plan of the day')}/configuration`;
  const configure = async (auto_expiration: object) => (await owner.put(path, {auto_expiration})).body;

  const forced = await configure({is_forced_expired: true, reactivate: false, state: 'active'});
  expect(forced).toMatchObject({expired: true, canceled: {canceled_on: expect.any(String)}});
  // Reopening also turns the rule off, and the file no longer counts as canceled.
  const back = await configure({reactivate: true});
  expect(back).toMatchObject({expired: false, canceled: null, configuration: {auto_expiration: {state: 'inactive'}}});

  const rule = {unit_type: 'days', start_expire_condition: 'after_sent', state: 'active'};
  expect(await configure({...rule, unit_count: 5})).toMatchObject({expired: false}); // sent two days ago
  expect(await configure({...rule, unit_count: 1})).toMatchObject({expired: true});
  // A request that contains only a message must leave the rule alone, so the file stays expired.
  expect(await configure({message: 'See you soon'})).toMatchObject({expired: true});
});

test('a file that a client has already viewed expires from then on, and clients see the date if the member wants that', async () => {
  const id = smartFileId('Questions before the day');
  // Reads the date from the client's page. It is undefined as long as the member doesn't want it
  // shown.
  const seenUntil = async () => dataOf(await server.get(`/flow/${id}`)).view.expires_on;
  const save = async (rule: object) => {
    const auto_expiration = {start_expire_condition: 'is_viewed', unit_type: 'days', state: 'active', ...rule};
    const {body} = await owner.put(`flow/${id}/configuration`, {auto_expiration});
    return body.configuration.auto_expiration.started_on;
  };
  // The condition was already met before the rule existed, so the time starts when the rule is
  // saved.
  const started = await save({unit_count: 5, show_in_flow: false});
  expect([started, await seenUntil()]).toEqual([expect.any(String), undefined]);
  // Saving the rule again must keep the first start, or every change of a setting would give the
  // client more time.
  expect(await save({unit_count: 1, show_in_flow: true})).toBe(started);
  // One day after the start of the rule, to the millisecond, and not after the day when the client
  // viewed the file.
  expect(Date.parse(await seenUntil()) - Date.parse(started)).toBe(24 * 3600_000);
});

test.each([
  {title: 'Contract', done: 'signed'},
  {title: 'Contract', done: 'signed before it was changed', html: '<p>Other words</p>'},
  {title: 'Remaining payments', done: 'paid'},
])('a file that a client has $done only expires when the member ends it', async ({title, html}) => {
  // Publishes a changed contract, so that the signature only exists in an earlier version. It has
  // to protect the file all the same.
  if (html) {
    const file = editorOf(owner, smartFileId(title));
    const text = (await file.view()).blocks.find(({type}) => type === 'contract_html_block');
    await file.send('edit_text', {blockId: text?.block_id, field: 'html', value: html});
    await file.send('publish_after_share');
  }
  const configure = (auto_expiration: object, others: object = {}) =>
    owner.put(`flow/${smartFileId(title)}/configuration`, {auto_expiration, ...others});
  const rule = {unit_type: 'hours', unit_count: 1, start_expire_condition: 'after_sent', state: 'active'};
  // One hour after a start in 2020 is long over, so this rule would end the file if it still
  // applied. It is written into the record directly, because the endpoint refuses such a rule
  // here.
  const before = {...rule, started_on: '2020-01-01T10:00:00.000Z'};
  await server.set('smart_file', smartFileId(title), {configuration: {auto_expiration: before}});
  // Setting a new rule is an error, while the one that is already stored is simply without effect
  // and shown as inactive.
  expect((await configure(rule)).status).toBe(409);
  const lasting = {expired: false, configuration: {auto_expiration: {state: 'inactive'}}};
  expect(await fileNamed(title)).toMatchObject(lasting);
  // When the member turns on codes, the app sends all settings, with the expiration as it was before the client acted.
  const locked = {require_authentication: true};
  // Sending the old rule back unchanged must not fail, or the other settings couldn't be saved.
  // `configuration` replaces the one in `lasting`, so here only the codes are checked in it.
  expect((await configure(before, locked)).body).toMatchObject({...lasting, configuration: locked});
  // The member can still end the file by hand. That lasts through later changes until the file is
  // reopened.
  expect((await configure({is_forced_expired: true, reactivate: false, state: 'active'})).body.expired).toBe(true);
  expect((await configure({message: 'See you soon'})).body.expired).toBe(true);
  expect((await configure({reactivate: true})).body).toMatchObject(lasting);
});

test('a new file is copied from a template or a sent file, without what clients did there', async () => {
  const created = async (template_id: string) =>
    (await owner.post('flow/instance', {workspace_id: projectId('Rosewood Gala'), template_id})).body;
  const copy = await created(smartFileId('Wedding booking'));
  expect(copy).toMatchObject({status: 'draft', title: 'Wedding booking', project: {event_name: 'Rosewood Gala'}});
  // The copy starts from the beginning, so its steps are pending whatever clients did in the
  // source.
  expect(copy.actions.map(({status}: {status: string}) => status)).toEqual(['pending', 'pending']);

  const {variables, workspace_id} = await created(idOf('template Album invoice'));
  const {event_date} = (await owner.get(`m/workspaces/${workspace_id}`)).body.event;
  // The second payment is due on the date of the event, and has to take that date from the project
  // into which the template is copied.
  expect(variables).toMatchObject([{value: {amount: 240}}, {value: {amount: 240, due_date: event_date}}]);

  const event = {event_name: 'New one', event_type: 'photographer', event_source: 'onboarding_android_app'};
  // Without a `workspace_id`, the request creates a project along with the file.
  const {body} = await owner.post('flow/instance', {event, flow_source: 'onboarding'});
  const made = (await owner.get(`m/workspaces/${body.workspace_id}`)).body.event;
  expect(made).toMatchObject({event_name: 'New one', event_type: null}); // the app had sent the type of the company
  const drawn = (await owner.get(`/app/api/flow/${body._id}`)).body;
  expect(drawn).toMatchObject({file: {title: 'New one'}, pages: [{title: 'Page 1'}]});
  // This request has no `flow_source`, and the file gets a neutral title instead of the name of
  // the event.
  const unnamed = await owner.post('flow/instance', {event: {...event, event_name: 'Draft'}});
  expect(unnamed.body.title).toBe('Untitled file');

  const fromOtherBrand = {workspace_id: projectId('Rosewood Gala'), ctxc: ids.paper};
  // The project decides to which company the file belongs, even if the request names another
  // brand.
  expect((await owner.post('flow/instance', fromOtherBrand)).body.company_id).toBe(ids.studio);
});

test('a copy of a recurring invoice has open payments only, which start on the day when it is sent', async () => {
  const workspace_id = projectId('Rosewood Gala');
  const copied = async (template_id: string) =>
    (await owner.post('flow/instance', {workspace_id, template_id})).body._id as string;
  const source = smartFileId('Weekly sessions');
  // The template is made from a file with a paid payment, so that payment mustn't survive two
  // rounds of copying.
  const template = (await owner.post('flow/', {flow_id: source, title: 'Sessions'})).body._id as string;
  const own = await owner.post(`/app/api/flow/${source}/commands`, {eventName: 'edit_copy', eventData: {}});
  // Three ways to copy have to give the same schedule: from a sent file, from a template made of
  // it, and with the editor's own command.
  const copies = [await copied(source), await copied(template), own.body.messages[0].eventData.newSmartFileId];

  const paymentsOf = async (id: string) =>
    (await owner.get(`flow/${id}/recurring_payments`, {past: true, future: true})).body;
  const [paid] = await paymentsOf(source);
  // Six weekly payments of 450, from today until 35 days later, numbered from 1 to 6 and all
  // unpaid.
  const weekly = [0, 7, 14, 21, 28, 35].map((days, index) => ({
    amount: 450,
    due_date: day(days),
    is_paid: false,
    is_recurring_payment: true,
    recurring_payment_number: index + 1,
  }));
  for (const id of copies) {
    const payments = await paymentsOf(id);
    expect(payments).toMatchObject(weekly);
    // The copied payments need ids of their own, or one id would stand for payments in two files.
    expect(payments[0]._id).not.toBe(paid._id);
  }

  const [waiting] = copies;
  // Moves the schedule three days back, as if the copy had been lying around since then: -3, 4, 11
  // and so on. Publishing has to move it to today again.
  const begun = (await paymentsOf(waiting)).map((payment: object, week: number) => ({
    ...payment,
    due_date: day(week * 7 - 3),
  }));
  await server.set('smart_file', waiting, {recurring_payments: begun});
  await owner.runTask('publish_flow', {flow_id: waiting});
  expect(await paymentsOf(waiting)).toMatchObject(weekly);
});

test('a search finds items that were sold before: the latest first, and packages with their contents and price', async () => {
  const search = async (search_term = '') =>
    (await owner.get(`search/${owner.id}/items`, {search_term, limit: 50})).body.results;
  // The ten prints add 200 to the box, so one box costs 100 + 200 = 300, and the two that were
  // sold cost 600.
  const part = {...newItem({name: 'Prints', price_per_unit: 20, quantity: 10}), description: 'On linen paper'};
  const sold = [
    newItem({name: 'Linen box', price_per_unit: 100, quantity: 2, children: [part]}),
    newItem({name: 'The whole day', price_per_unit: 9000}),
    newItem({name: 'Translated words', price_per_unit: 0.145, quantity: 10_250, taxes: {tax_1: false, tax_2: true}}),
  ];
  const sent = await fileNamed('Remaining payments');
  const tax = (label: string) => ({label, type: 'relative', value: 10, active: true});
  // The second tax has no name of its own, which matters when the taxes are matched further down.
  const invoice_summary = {tax_1: tax('City tax'), tax_2: tax('')};
  const blocks = sent.blocks.map((block: Block) => {
    if (block.type === 'invoice_summary_block') return {...block, content: {invoice_summary}};
    return block.type === 'services_block' ? {...block, content: {items: sold}} : block;
  });
  // The new `shared_at` makes this the latest file that was sent, so its items come first in the
  // search, in the order of the file.
  await server.set('smart_file', sent._id, {blocks, shared_at: new Date().toISOString()});

  const [box, day, words] = await search();
  // The search shows the price of a package with its contents, which is 300 here, not the 100 of
  // the box alone.
  expect(box).toMatchObject({type: 'package', items_count: 1, price_per_unit: 300, base_services: [{name: 'Prints'}]});
  expect(day).toMatchObject({name: 'The whole day', type: 'service', price_per_unit: 9000});
  // Neither the spaces around the term nor the capital letters matter.
  expect(await search(' linen box ')).toHaveLength(1);

  const draft = editorOf(owner, smartFileId('Garden wedding'));
  const {blocks: before} = await draft.view();
  const {block_id: blockId} = before.find(({type}) => type === 'services_block') as Block;
  // The sold item has "City tax" off and the unnamed tax on. In this draft "city tax" comes second
  // and stays off despite the different case, while "Tax" and the unknown "Levy" are turned on.
  const summary = {tax_1: tax('Tax'), tax_2: tax('city tax'), tax_3: tax('Levy')};
  await draft.send('update_invoice_appearance_summary_block', {block: {invoice_summary: summary}});
  const soldAgain = async (saved: typeof box) => {
    // The name is sent in base64 here, and the added item has to contain the plain text again.
    const item = {...saved, name: btoa(saved.name), description: '', project_name: ''};
    await draft.send('invoice_services_create_from_existing', {item, blockId});
    // A new item is added at the end of the block, so the last one is the item in question.
    return itemsOf((await draft.view()).blocks.find(({block_id}) => block_id === blockId)).at(-1);
  };
  expect(await soldAgain(words)).toMatchObject({
    price_per_unit: 0.145,
    price: 1486.25,
    taxes: {tax_1: true, tax_2: false, tax_3: true}, // the taxes are matched by name
  });
  // The price of the box goes back to 100, because its contents are items again and would
  // otherwise be counted twice. The total is (100 + 10 × 20) × 2 = 600.
  expect(await soldAgain(box)).toMatchObject({
    name: 'Linen box',
    price_per_unit: 100,
    price: 600,
    children: [{name: 'Prints', description: 'On linen paper', quantity: 10}],
  });
});

test("a file that is shared by link counts as sent, and a published lead form doesn't", async () => {
  const recent = async () => {
    const {body} = await owner.get('flows/recently_sent', {limit: 9});
    return body.map(({title}: {title: string}) => title);
  };
  const before = await recent();
  for (const flow_id of [smartFileId('Garden wedding'), idOf('lead form Workshops')]) {
    await owner.runTask('publish_flow', {flow_id});
  }
  // The file that was shared by link moves to the top, and the lead form isn't listed. The slice
  // is needed because the list ends after nine files, so the new one may push out the last.
  expect(await recent()).toEqual(['Garden wedding', ...before].slice(0, 9));
  const {results} = (await owner.get(`search/${owner.id}/items`, {search_term: 'Garden wedding', limit: 50})).body;
  // A published link counts as a sale for the search as well, so the items of this file can now be
  // found.
  expect(results).toMatchObject([{name: 'Garden wedding', type: 'package'}]);

  // This file was published before `shared_at` was stored, so it gets the date of its first publication.
  await owner.runTask('publish_flow', {flow_id: smartFileId('Spring prints')});
  const {first_published_at, shared_at} = await fileNamed('Spring prints');
  expect(shared_at).toBe(first_published_at);
});

test('a member can have a payment paid out instantly once, and only while that is offered', async () => {
  const {variables} = await fileNamed('Print order');
  const responses = [];
  // The payments are tried one after another in the order of the file. Only the first is still on
  // offer, and the others are refused without being changed.
  for (const {value} of variables) {
    const path = `flows/${smartFileId('Print order')}/payments/${value._id}/instant_payout`;
    responses.push((await owner.put(path, {use_instant_payout: true})).status);
  }
  expect(responses).toEqual([200, 409, 409, 409]);
  // The file is loaded again, so this checks the stored payment.
  const [{value: paidOut}] = (await fileNamed('Print order')).variables;
  // 800 dollars minus 2.9 % and 25 cents for the card, and 1.5 % for the instant payout
  expect(paidOut).toMatchObject({is_paid_and_instant: true, qn_vendor_transfer_amount: 764.55});
});

test("a business can't open the templates of another one, but can copy those of the gallery", async () => {
  const stranger = await server.signIn('new');
  const {body} = await owner.get(`company/${owner.user.company._id}/flows`, {flow_type: 'template'});
  expect(body).toHaveLength(12);
  // A single file of another business looks as if it didn't exist, while the list of another
  // company is openly forbidden.
  expect((await stranger.get(`m/flow/${body[0]._id}`)).status).toBe(404);
  expect((await stranger.get(`company/${owner.user.company._id}/flows`)).status).toBe(403);

  // Another business's automation can't be attached to an own file either.
  const automation = {public_flow_workflow_id: idOf('workflow Thank every new lead')};
  const {body: file} = await stranger.post('flow/instance', {event: {event_name: 'Theirs'}});
  expect((await stranger.put(`flow/${file._id}/configuration`, automation)).status).toBe(404);

  // The same request is used for both sources, so only the owner of the template makes the
  // difference. The copy from the gallery then belongs to the company that asked for it.
  const copy = (id: string) => stranger.put('templates_repository_record/import', {filters: {id: [id]}});
  expect((await copy(body[0]._id)).status).toBe(404);
  expect((await copy('6396060c49d9ab002fe2c877')).body).toMatchObject({
    title: 'Invoice',
    company_id: stranger.user.company._id,
  });
});

/*
 * Plays an owner who edits demo files, publishes or emails them, and checks what the server then
 * reports about status, due dates, expiry and former answers. Edits go through the editor, and
 * most results are read back with the owner's requests. Some tests write directly to the server's
 * store or shift the clock to reach states that would otherwise take days. Files are picked by
 * title, so the tests depend on the content of the demo data.
 */
import {describe, expect, test, vi} from 'vitest';
import {day, instant} from '../days';
import {demoEditor, editorOf} from '../page/testing';
import {personId} from '../seed/contacts';
import {smartFileId} from '../seed/smartFiles';

const demo = demoEditor();

type Editor = ReturnType<typeof demo.open>;

/**
 * Finds the first block of a type in the current draft. If there is none, the id is an empty
 * string and no error is thrown here.
 */
const blockOf = async (file: Editor, wanted: string) =>
  (await file.view()).blocks.find(({type}) => type === wanted)?.block_id ?? '';

/**
 * Adds a service and then sets its price, as creating it only takes a name. The name is sent as
 * Base64, and btoa throws on characters beyond Latin-1.
 */
async function sell(file: Editor, name: string, price: string) {
  const blockId = await blockOf(file, 'services_block');
  await file.send('invoice_services_create_new', {name: btoa(name), blockId});
  // Has to be read again after the service was created, because only then does the view contain
  // its id. The new service is expected to be the last item.
  const {blocks} = await file.view();
  const items = blocks.find(({block_id}) => block_id === blockId)?.content?.items as {_id: string}[];
  await file.send('edit_text', {blockId: items.at(-1)?._id, field: 'item_price', value: price});
}

/**
 * The keys are also part of the test titles below, so they are worded to fit into that sentence.
 */
const changes: Record<string, (file: Editor) => Promise<unknown>> = {
  async 'a price with a payment'(file) {
    await sell(file, 'Album', '480');
    await file.send('create_payment_block');
  },
  async 'a contract'(file) {
    await file.send('create_block', {type: 'contract_block', siblingId: await blockOf(file, 'contract_block')});
  },
  'a page to read': file => file.send('add_page', {pageTitle: 'Thank you'}),
  'nothing at all': async () => undefined,
};

// A new payment or contract puts a completed file back in progress, while a page to read counts as
// done at once. The anniversary offer stays 'sent', since publishing only changes the status of
// files that a client had already begun.
test.each([
  {title: 'Wedding booking', change: 'a price with a payment', status: 'in_progress', done: [true, false]},
  {title: 'Contract', change: 'a contract', status: 'in_progress', done: [true, false]},
  {title: 'Wedding booking', change: 'a page to read', status: 'completed', done: [true, true, true]},
  ...['Wedding booking', 'Contract', 'First call', 'Final payment', 'Thank you'].map(title => {
    // Without changes, only the wedding booking has two pages. The others have one.
    const done = title === 'Wedding booking' ? [true, true] : [true];
    return {title, change: 'nothing at all', status: 'completed', done};
  }),
  {title: 'Anniversary offer', change: 'a page to read', status: 'sent', done: [false, false, false]},
])('“$title” is $status once $change is published', async ({title, change, status, done}) => {
  const file = demo.open(title);
  await changes[change](file);
  await file.send('publish_after_share');
  const {body} = await demo.owner.get(`m/flow/${smartFileId(title)}`, {active: true});
  expect(body.status).toBe(status);
  expect(body.pages_info.map(({is_submitted}: {is_submitted: boolean}) => is_submitted)).toEqual(done);
});

describe('a payment that clients get in a later version', () => {
  const title = 'Wedding offer'; // was sent six days ago

  async function planOf(file: Editor) {
    const id = await blockOf(file, 'payment_schedule_block');
    const {reports} = await file.view();
    return reports[id].paymentBlocks as {blockId: string; dueDate: string; paymentStatus: string}[];
  }

  async function seen() {
    const {variables} = (await demo.owner.get(`m/flow/${smartFileId(title)}`, {active: true})).body;
    // Reads a due date from each variable, so it only suits a file whose variables are all
    // payments.
    return variables.map(({value}: {value: {due_date: string}}) => value.due_date) as string[];
  }

  const DAY = 24 * 3600_000;
  // Fakes only Date, so that timers and requests still run normally. The days count from the real
  // today, not from an earlier call, because the clock is restored each time, even if the work
  // fails.
  const inDays = async (days: number, work: () => Promise<unknown>) => {
    vi.useFakeTimers({toFake: ['Date'], now: Date.now() + days * DAY});
    await work().finally(() => vi.useRealTimers());
  };

  test('is due when they get it, and keeps its due date afterwards, like the earlier payments', async () => {
    const file = demo.open(title);
    const before = await seen();
    await file.send('create_payment_block');
    // The draft shows today's date, but clients get this payment three days later. Publishing then
    // sets its sending date, which makes it due on day 3.
    expect((await planOf(file)).at(-1)).toMatchObject({paymentStatus: 'DUE TODAY'});
    await inDays(3, () => file.send('publish_after_share'));
    expect(await seen()).toEqual([...before, day(3)]);

    await inDays(5, async () => {
      await file.send('create_payment_block');
      // Due two weeks after sending: published on day 5, the payment is due on day 5 + 14 = 19.
      const later = {smart_date_period: 2, smart_date_period_type: 'week', smart_date_period_relation: 'after_sent'};
      const blockData = {date_calc_type: 'smart_date', ...later};
      // Index 4 is the payment just added, after three original ones and the one from day 3.
      await file.send('update_payment_block', {blockId: (await planOf(file))[4].blockId, blockData});
      await file.send('publish_after_share');
    });
    // The payment from day 3 keeps its date, since publishing only dates payments that aren't in
    // the version clients already have.
    expect(await seen()).toEqual([...before, day(3), day(5 + 14)]);
  });

  test('is also due then if it comes from a template or from an older version of the server', async () => {
    const file = demo.open(title);
    const {body} = await demo.owner.get('flows/template/most_ranked', {filters: 'invoice', page_number: 1});
    const {_id, action_block_data} = body.find((one: {title: string}) => one.title === 'Album invoice');
    const blockId = action_block_data.singular_block_id;
    await file.send('apply_reusable_sf_template', {template: {_id}, blockId, blockType: 'invoice_container_block'});
    await file.send('create_payment_block');
    const {variables} = (await demo.owner.get(`m/flow/${smartFileId(title)}`)).body;
    // Removes the sending dates from all payments of the draft, as in a file that was stored
    // without them. Publishing has to set them for the payments that clients haven't seen.
    for (const {value} of variables) delete value.sent_on;
    await demo.server.set('smart_file', smartFileId(title), {variables});
    await file.send('publish_after_share');
    expect((await seen()).filter(due => due === day(0))).toHaveLength(2);
  });
});

/**
 * Emails a file to all members of its project, at once or at scheduled_at.
 */
async function share(title: string, scheduled_at?: string) {
  const flow_id = smartFileId(title);
  const {workspace_id} = (await demo.owner.get(`m/flow/${flow_id}`)).body;
  const {members} = (await demo.owner.get(`m/workspaces/${workspace_id}`)).body;
  const recipients_ids = members.map(({_id}: {_id: string}) => _id);
  const email = {subject: title, html_body: 'Here it is'};
  const task = await demo.owner.runTask('share_flow', {flow_id, recipients_ids, email, scheduled_at});
  // With a scheduled time, this only means that the task has run, not that the email has gone out.
  expect(task.pending_task_state).toBe('finished');
}

const stored = async (title: string) => (await demo.owner.get(`m/flow/${smartFileId(title)}`)).body;

test('an email only publishes the draft if the member has chosen PUBLISH before, and has changed nothing since', async () => {
  const title = 'Contract';
  const file = demo.open(title);
  const isPending = async () => (await stored(title)).has_pending_changes;
  const write = async (value: string) =>
    file.send('edit_text', {blockId: await blockOf(file, 'contract_html_block'), field: 'html', value});
  // Asking this also records the member's choice to publish with the next email, so its place
  // among the steps matters.
  const publish = async () => (await file.ask('publish_flow')).publish_flow.publishType;

  await write('<p>Half of it</p>');
  await share(title);
  expect(await isPending()).toBe(true);
  expect(await publish()).toBe('shareUpdatesEmail');
  // An edit after the choice cancels it, so the next email leaves the draft pending.
  await write('<p>Half of it, or</p>');
  await share(title);
  expect(await isPending()).toBe(true);
  expect(await publish()).toBe('shareUpdatesEmail');
  // Leaving the draft withdraws the choice as well, even though nothing was edited.
  await file.send('leave_draft');
  await share(title);
  expect(await isPending()).toBe(true);
  expect(await publish()).toBe('shareUpdatesEmail');
  await share(title);
  expect(await isPending()).toBe(false);
  // The choice was used up by the email before, so this new draft stays pending again.
  await write('<p>The next draft</p>');
  await share(title);
  expect(await isPending()).toBe(true);
});

describe('a file that has expired', () => {
  const title = 'Plan of the day';
  // The demo file was sent more than a day ago, so setting this term makes it expire immediately.
  const rule = {unit_type: 'days', unit_count: 1, start_expire_condition: 'after_sent', state: 'active'};
  const configure = (auto_expiration: object) =>
    demo.owner.put(`flow/${smartFileId(title)}/configuration`, {auto_expiration});

  // Reopening restarts a term that had run out, so it stays active. After an end by hand,
  // automatic expiry is switched off instead.
  test.each([
    {how: 'after its term', end: rule, state: 'active'},
    {how: 'by hand', end: {is_forced_expired: true, state: 'active'}, state: 'inactive'},
  ])('$how is reopened when it is sent, and stays open when the next changes are published', async ({end, state}) => {
    await configure(end);
    expect((await stored(title)).expired).toBe(true);
    await share(title);
    expect(await stored(title)).toMatchObject({expired: false, configuration: {auto_expiration: {state}}});
    const file = demo.open(title);
    await file.send('add_page', {pageTitle: 'More'});
    // The term now has to count from the reopening. Counted from the first publication, it would
    // be over again at once.
    await file.send('publish_after_share');
    expect((await stored(title)).expired).toBe(false);
    expect((await configure(rule)).body.expired).toBe(false);
  });

  // What counts is whether the file ended before the email was written. If the member ended it
  // afterwards, the email must not undo that.
  test.each([
    {written: 'before', isOpen: false},
    {written: 'after', isOpen: true},
  ])('is reopened by a scheduled email that was written $written that: $isOpen', async ({written, isOpen}) => {
    if (written === 'after') await configure({is_forced_expired: true, state: 'active'});
    await share(title, '2100-01-01T10:00:00.000Z');
    if (written === 'before') await configure({is_forced_expired: true, state: 'active'});
    const path = `workspaces/${(await stored(title)).workspace_id}/feed`;
    const {feed_items} = (await demo.owner.get(path)).body.feed;
    const {_id} = feed_items.find(({data}: {data: {subject?: string}}) => data.subject === title);
    // Moves the email's time into the past instead of waiting for 2100. The feed request that
    // follows makes the server send it.
    await demo.server.set('feed_item', _id, {scheduled_for: instant(-1)});
    await demo.owner.get(path);
    // The schedule is cleared in both cases, even if the file stays closed.
    expect(await stored(title)).toMatchObject({expired: !isOpen, scheduled_to_be_sent: null});

    const late = await demo.open(title).send('cancel_schedule_send');
    expect([late.status, late.error_message]).toEqual([409, 'This file has already been sent.']);
  });
});

test("the answers to deleted questions stay with the file, even if they came later, and aren't copied", async () => {
  const title = 'Questions before the day';
  const file = demo.open(title);
  const {blocks, pages} = await file.view();
  const [place, guests, song] = blocks.filter(({type}) => type === 'question_block');
  const former = async () => (await file.view()).formerAnswers ?? [];

  // A deletion that is undone before publishing must leave no former answer behind.
  await file.send('delete_block', {blockId: place.block_id});
  await file.send('edit_action', {action: 'undo'});
  await file.send('publish_after_share');
  expect(await former()).toEqual([]);

  // The page holds the first two questions. It is only gone from the draft, so a client can still
  // answer the second one below.
  await file.send('delete_page', {pageId: pages[0].page_id});
  const answers = {[String(guests.connected_variable_id)]: 'Two friends'};
  const act = {act: 'answer', to: personId('Hollis Grant'), page_id: guests.page_id, answers};
  expect((await demo.server.post(`/flow/${smartFileId(title)}/acts`, act)).status).toBe(200);
  expect(await former()).toEqual([]); // clients still see these questions
  await file.send('publish_after_share');
  await file.send('delete_block', {blockId: song.block_id});
  await file.send('publish_after_share'); // nobody has answered this one
  // The first answer comes from the demo data, the second was given above. Both also have to
  // survive the second publication, which adds to the list and doesn't replace it.
  const kept = [
    {question: 'Where do you get ready?', answer: 'At the farm'},
    {question: 'Who is there?', answer: 'Two friends'},
  ];
  expect(await former()).toEqual(kept);
  const {navigate_to_edit} = await file.ask('edit_copy');
  expect(await editorOf(demo.owner, navigate_to_edit.newSmartFileId).view()).not.toHaveProperty('formerAnswers');
  expect((await demo.owner.get(`m/flow/${smartFileId(title)}`)).body.questions).toEqual([]);
});

/*
 * Checks what publishing changes for clients of files that they already have: first the status of
 * the file and of its pages, then the due dates of payments. The tests work through an editor on
 * the demo service, change the file, publish it, and read it back by a request of its own. Unless
 * something new is asked of clients, pages that were done have to remain done.
 */
import {describe, expect, test, vi} from 'vitest';
import {day} from '../days';
import {demoEditor} from '../page/testing';
import {smartFileId} from '../seed/smartFiles';

const demo = demoEditor();

type Editor = ReturnType<typeof demo.open>;

const blockOf = async (file: Editor, wanted: string) =>
  (await file.view()).blocks.find(({type}) => type === wanted)?.block_id ?? '';

async function sell(file: Editor, name: string, price: string) {
  const blockId = await blockOf(file, 'services_block');
  // The name travels in base64. btoa takes only characters up to U+00FF, so a name beyond these
  // would throw here.
  await file.send('invoice_services_create_new', {name: btoa(name), blockId});
  const {blocks} = await file.view();
  const items = blocks.find(({block_id}) => block_id === blockId)?.content?.items as {_id: string}[];
  // The new line is the last of the block, and its own id serves as the block id when its price is
  // edited.
  await file.send('edit_text', {blockId: items.at(-1)?._id, field: 'item_price', value: price});
}

/**
 * Keyed by the words that the title of the test shows, so a case picks its change by name.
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

// done holds is_submitted for the pages in their order. Work for the client adds an open page or
// reopens one, as in [true, false]; a page to read counts as done in a completed file, but does
// not move one that is only “sent”.
test.each([
  {title: 'Wedding booking', change: 'a price with a payment', status: 'in_progress', done: [true, false]},
  {title: 'Contract', change: 'a contract', status: 'in_progress', done: [true, false]},
  {title: 'Wedding booking', change: 'a page to read', status: 'completed', done: [true, true, true]},
  ...['Wedding booking', 'Contract', 'First call', 'Last payment', 'Thank you'].map(title => {
    // This file has two pages, the others in the list have one.
    const done = title === 'Wedding booking' ? [true, true] : [true];
    return {title, change: 'nothing at all', status: 'completed', done};
  }),
  {title: 'Anniversary offer', change: 'a page to read', status: 'sent', done: [false, false, false]},
])('“$title” is $status once $change is published', async ({title, change, status, done}) => {
  const file = demo.open(title);
  await changes[change](file);
  await file.send('publish_after_share');
  // With active the request is for what clients see; without it, as in the last test, for the
  // working state.
  const {body} = await demo.owner.get(`m/flow/${smartFileId(title)}`, {active: true});
  expect(body.status).toBe(status);
  expect(body.pages_info.map(({is_submitted}: {is_submitted: boolean}) => is_submitted)).toEqual(done);
});

describe('a payment that comes to clients later', () => {
  const title = 'Wedding offer'; // which went out six days ago

  async function planOf(file: Editor) {
    const id = await blockOf(file, 'payment_schedule_block');
    const {reports} = await file.view();
    return reports[id].paymentBlocks as {blockId: string; dueDate: string; paymentStatus: string}[];
  }

  async function seen() {
    const {variables} = (await demo.owner.get(`m/flow/${smartFileId(title)}`, {active: true})).body;
    return variables.map(({value}: {value: {due_date: string}}) => value.due_date) as string[];
  }

  const DAY = 24 * 3600_000;
  // Runs the work as if it were so many days from now. The offset counts from the real today each
  // time, so 3 and then 5 days lead to day 5, not day 8.
  const inDays = async (days: number, work: () => Promise<unknown>) => {
    // Only Date is faked: timers that the requests may wait for run on as usual.
    vi.useFakeTimers({toFake: ['Date'], now: Date.now() + days * DAY});
    // The real clock comes back even when the work fails, or later tests would run on the wrong
    // day.
    await work().finally(() => vi.useRealTimers());
  };

  test('is due when they get it, and from then on keeps its day, as do those that they had', async () => {
    const file = demo.open(title);
    const before = await seen();
    await file.send('create_payment_block');
    // Until it is published the new payment is due on the current day, whichever that is.
    expect((await planOf(file)).at(-1)).toMatchObject({paymentStatus: 'DUE TODAY'});
    await inDays(3, () => file.send('publish_after_share'));
    // The clock is real again by now, so day(3) is the day on which the file was published.
    expect(await seen()).toEqual([...before, day(3)]);

    await inDays(5, async () => {
      await file.send('create_payment_block');
      const later = {smart_date_period: 2, smart_date_period_type: 'week', smart_date_period_relation: 'after_sent'};
      const blockData = {date_calc_type: 'smart_date', ...later};
      // Index 4 is the payment just created, after the three that the offer had and the one
      // published on day 3.
      await file.send('update_payment_block', {blockId: (await planOf(file))[4].blockId, blockData});
      await file.send('publish_after_share');
    });
    // Two weeks count from the day on which clients get this payment, 5 + 14 = 19, and not from
    // the first sending six days ago. The payment published on day 3 does not move with the second
    // publishing.
    expect(await seen()).toEqual([...before, day(3), day(5 + 14)]);
  });

  test('is due then also where a template or the work of an older version brings it', async () => {
    const file = demo.open(title);
    const {body} = await demo.owner.get('flows/template/most_ranked', {filters: 'invoice', page_number: 1});
    const {_id, action_block_data} = body.find((one: {title: string}) => one.title === 'Album invoice');
    const blockId = action_block_data.singular_block_id;
    await file.send('apply_reusable_sf_template', {template: {_id}, blockId, blockType: 'invoice_container_block'});
    await file.send('create_payment_block');
    const {variables} = (await demo.owner.get(`m/flow/${smartFileId(title)}`)).body;
    // Payments saved by an older version have no sent_on. Deleting it and writing the variables
    // straight into the records, past the editor, brings about that state.
    for (const {value} of variables) delete value.sent_on;
    await demo.service.set('smart_file', smartFileId(title), {variables});
    await file.send('publish_after_share');
    expect((await seen()).filter(due => due === day(0))).toHaveLength(2);
  });
});

/*
 * Calls the member's app over HTTP on one test server and checks the sections, rows and totals
 * that come back, mostly for the list of payments. The server starts once and is reset before each
 * test, so a test may change files and payments freely but must set up by itself what the seed
 * doesn't hold. Seed files are addressed through their titles. Where a test needs a file in a
 * particular state, it may write it with server.set instead of sending a request.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {instant} from '../../days';
import {classicFileId} from '../../seed/classicFiles';
import {smartFileId} from '../../seed/smartFiles';
import {startForTests} from '../../testing';
import type {Section} from '../protocol';
import {dataOf} from '../testing';

/**
 * Assigned in beforeAll, so only hooks and tests may use it, not code that runs while the module
 * loads.
 */
let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(() => server.reset());
afterAll(() => server.close());

test('payments are grouped by their status, and a tap opens their file', async () => {
  const owner = await server.signIn();
  const {sections}: {sections: Section[]} = (await owner.get('/app/api/tool/payments')).body;
  // The order matters to other tests too: they take the last section for the paid ones.
  expect(sections.map(({title}) => title)).toEqual(['Overdue', 'Due soon', 'Pending', 'Later', 'Paid']);
  // A canceled proposal and a canceled payment would be due by now.
  expect(JSON.stringify(sections)).not.toContain('Elopement proposal');
  expect(sections[0].rows.filter(({detail}) => detail?.startsWith('Remaining payments'))).toHaveLength(2);
  // A row without a tap would add undefined to the set and fail the comparison below, so this also
  // proves that every row can be tapped.
  const taps = new Set(sections.flatMap(({rows}) => rows.map(({tap}) => tap?.eventName)));
  expect([...taps].toSorted()).toEqual(['qn_app_open_file', 'qn_app_open_flow']);
  // Turns '$4,130.43' into 4130.43. A missing text becomes 0, because Number('') is 0.
  const dollars = (text = '') => Number(text.replace(/[$,]/g, ''));
  for (const {total, rows} of sections) {
    // Sums of cents aren't exact in floating point, so a difference below half a cent is accepted.
    expect(dollars(total)).toBeCloseTo(rows.reduce((sum, {value}) => sum + dollars(value), 0));
  }
  // Every plain object inherits a toString, so looking up a tool by its name must not find that
  // one.
  expect((await owner.get('/app/api/tool/toString')).status).toBe(404);
});

test('open payments stay in the list while the member edits their files', async () => {
  const owner = await server.signIn();
  // Comparing the sections as text covers their order, rows and totals at once.
  const owed = async () => JSON.stringify((await owner.get('/app/api/tool/payments')).body.sections);
  const before = await owed();
  const invoice = `workspace_files/${classicFileId('Retainer invoice')}`;
  const {payments_container} = (await owner.post(`${invoice}/draft`)).body;
  // Two edits that must not show in the list: a payment deleted after the draft was requested, and
  // a smart file that has lost its variables.
  await owner.delete(`${invoice}/payments/${payments_container.payments[0]._id}`);
  await server.set('smart_file', smartFileId('Garden wedding'), {variables: []});
  expect(before).toContain('Retainer invoice');
  expect(before).toContain('Garden wedding');
  expect(before).not.toContain('Engagement proposal'); // never sent
  expect(await owed()).toBe(before);
});

test('refunded money no longer counts as earned', async () => {
  const owner = await server.signIn();
  // Adds up the first section of the reports. A row without a value counts as 0.
  const earned = async () => {
    const {sections}: {sections: Section[]} = (await owner.get('/app/api/tool/reports')).body;
    return sections[0].rows.reduce((sum, {value = ''}) => sum + Number(value.replace(/[$,]/g, '')), 0);
  };
  const {payments_container, _id} = (await owner.get(`workspace_files/${classicFileId('Wedding invoice')}`)).body;
  const paid = payments_container.payments.find(({is_paid}: {is_paid: boolean}) => is_paid);
  // Has to be read before the refund runs, since the expected sum is derived from it.
  const before = await earned();
  const refund = {workspace_file_id: _id, payment_id: paid._id, amount_to_refund: 100, expected_to_be_charged: false};
  await owner.runTask('refund_payment', refund);
  expect(await earned()).toBe(before - 100);
});

test('the list of payments shows when each was paid, and how much of it the business has kept', async () => {
  const owner = await server.signIn();
  const path = `workspace_files/${classicFileId('Wedding invoice')}`;
  const {payments} = (await owner.get(path)).body.payments_container;
  const {_id} = payments.find(({due_date}: {due_date: string | null}) => due_date === null);
  const listed = async () => {
    const {sections}: {sections: Section[]} = (await owner.get('/app/api/tool/payments')).body;
    // Without any row, both values are undefined and the comparison fails with a readable
    // difference, where destructuring undefined would throw.
    const {detail, value} = sections.at(-1)?.rows.at(-1) ?? {}; // the earliest payment
    // The detail contains no-break spaces. They become ordinary ones so that the expected texts
    // can be typed normally.
    return [detail?.replaceAll('\u00A0', ' '), value];
  };
  const paid = {is_paid: true, charge_date: '2025-12-07', charge_description: 'cash'};
  await owner.put(`${path}/payments/${_id}`, paid);
  expect(await listed()).toEqual(['Wedding invoice, Dec 07, 2025', '$4,130.43']);
  // Each amount is what is given back this time, not the total so far: 4,130.43 − 1,000 leaves
  // 3,130.43, and a second refund of 3,130.43 leaves nothing. Only then does the wording change
  // from partly refunded to refunded. The second step depends on the first, so their order can't
  // be swapped.
  for (const [refunded_amount, words, left] of [
    [1000, 'partly refunded', '$3,130.43'],
    [3130.43, 'refunded', '$0.00'],
  ]) {
    await owner.put(`${path}/payments/${_id}/refund`, {refunded_amount});
    expect(await listed()).toEqual([`Wedding invoice, Dec 07, 2025, ${words}`, left]);
  }
});

test('only an owner can turn on payouts, under the legal name of the business', async () => {
  const member = await server.signIn('member');
  expect((await member.post('/app/api/bank_details', {legal_name: 'Mine'})).status).toBe(403);
  const owner = await server.signIn('birthday');
  // Kept whole, to show at the end that saving a legal name changes nothing in the company that
  // the member sees.
  const before = (await owner.get('/app/api/me')).body.company;
  const saved = (await owner.post('/app/api/bank_details', {legal_name: 'Ours, LLC'})).body;
  expect([saved.sections[0].title, saved.form.fields[0].value]).toEqual(['Payouts are set up', 'Ours, LLC']);
  expect((await owner.get('/app/api/me')).body.company).toEqual(before);
});

test('a member likes and answers a post, and publishes a project', async () => {
  const owner = await server.signIn();
  const all = (await owner.get('/app/api/tool/opportunities')).body;
  // The row's path already carries its query, while get takes the query as an object, so the two
  // are separated here.
  const [path, opportunity_ids] = all.sections[1].rows.at(-1).send.path.split('?opportunity_ids=');
  const one = (await owner.get(path, {opportunity_ids})).body;
  expect(one.sections).toHaveLength(1);

  // The last row is the one that sends the like. Its name has to differ in the answer, which is
  // how the member sees that it worked.
  const {send} = one.sections[0].rows.at(-1);
  const liked = (await owner.post(send.path, send.entries)).body;
  expect(liked.sections[0].rows.at(-1).name).not.toBe(one.sections[0].rows.at(-1).name);
  const answered = (await owner.post(one.form.path, {comment_body: 'I know one!'})).body;
  expect(answered.sections[0].rows.map(({detail}: {detail?: string}) => detail)).toContain('I know one!');

  await owner.post('/app/api/network_project', {project_name: 'By the lake', location: 'Napa'});
  // The new project's id comes from the member's list of projects, which also proves that the
  // project appears there.
  const {data} = (await owner.get(`network/user/${owner.id}/projects`)).body;
  const made = data.find(({project_name}: {project_name: string}) => project_name === 'By the lake');
  expect((await owner.get('/app/api/tool/network-project', {project: made._id})).body.title).toBe('By the lake');
});

test('in the list of payments, bank transfers arrive and files expire even if nobody opens them', async () => {
  const owner = await server.signIn();
  const flow = smartFileId('Anniversary offer');
  const {view} = dataOf(await server.get(`/flow/${flow}`));
  // Reports are keyed by block, and only some have payment blocks. The others add nothing to the
  // flat list, whose first entry is the payment to make.
  const [{blockId: payment}] = Object.values(
    view.reports as Record<string, {paymentBlocks?: {blockId: string}[]}>,
  ).flatMap(({paymentBlocks = []}) => paymentBlocks);
  // The transfer is made six days in the past, so that it has had time to arrive once the clock is
  // real again. Only Date is replaced, because the request still needs working timers. The clock
  // is restored even if the request fails, or later tests would run on the wrong day.
  vi.useFakeTimers({toFake: ['Date'], now: Date.now() - 6 * 24 * 3600_000});
  await server
    .post(`/flow/${flow}/acts`, {act: 'pay', to: view.clients[0]._id, payment, method: 'bank_transfer'})
    .finally(() => vi.useRealTimers());
  // A detail such as 'Wedding invoice, Dec 07, 2025' starts with the file's name, so the part
  // before the first comma is enough. A section that isn't there gives an empty list.
  const namesIn = async (title: string) => {
    const {sections}: {sections: Section[]} = (await owner.get('/app/api/tool/payments')).body;
    const rows = sections.find(section => section.title === title)?.rows ?? [];
    return rows.map(({detail}) => detail?.split(',')[0]);
  };
  expect(await namesIn('Paid')).toContain('Anniversary offer');

  expect(await namesIn('Overdue')).toContain('Spring prints');
  // Started three days ago for one day, so it ended two days ago.
  const auto_expiration = {state: 'active', started_on: instant(-3), unit_count: 1, unit_type: 'days'};
  await server.set('smart_file', smartFileId('Spring prints'), {configuration: {auto_expiration}});
  // A classic file stores its end as well: a week that began nine days ago ended two days ago.
  await server.set('classic_file', classicFileId('Retainer invoice'), {
    auto_expiration: {_id: 'e', period: 'one_week', started_on: instant(-9), ends_on: instant(-2)},
  });
  expect(await namesIn('Overdue')).not.toContain('Spring prints');
  expect(await namesIn('Due soon')).not.toContain('Retainer invoice');
});

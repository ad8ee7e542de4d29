/*
 * Checks when payments fall due, first with dueDay alone and then through the server's routes for
 * smart files and classic files. The common rule is that sending a file or moving its project
 * doesn't create a payment that is already overdue: a calculated day in the past becomes the day
 * of that action. A day that was set this way must then survive later edits, new versions and the
 * passing of time. The tests move a faked clock forward and compare absolute days, so expected
 * values are usually worked out before the clock moves.
 */
import {afterEach, describe, expect, test, vi} from 'vitest';
import {day, formatDay} from '../days';
import {demoEditor, editorOf} from '../page/testing';
import {classicFileId} from '../seed/classicFiles';
import {projectId} from '../seed/projects';
import {smartFileId} from '../seed/smartFiles';
import {dueDay} from './dueDates';
import {itemsOf} from './invoices';

const demo = demoEditor();

// Without this, the next test would start on a shifted day and in another time zone, and no longer
// agree with the constant below.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/**
 * Calculated once with the real clock. After a wait it still names the day on which the test
 * began, whereas day(0) names the new current day.
 */
const today = day(0);
/**
 * Starts from the current Date, faked or not, so waits within one test add up. Only Date is faked:
 * real timers keep running, and the time stands still between waits.
 */
const wait = (days: number) => vi.useFakeTimers({toFake: ['Date'], now: Date.now() + days * 24 * 3600_000});

type Payment = {_id: string; due_date: string | null; payment_status: string};

/**
 * The date belongs to the project's event, whose id has to be read first. An empty text removes
 * the date.
 */
async function moveProject(id: string, event_date: string) {
  const {event} = (await demo.owner.get(`m/workspaces/${id}`)).body;
  await demo.owner.put(`events/${event._id}`, {event_date});
}

const MONTH_BEFORE = {
  calc_type: 'relative',
  calc_operator_type: 'before',
  date_unit_type: 'month',
  related_value_type: 'event_date',
  value: '1',
};

/**
 * The same rule as MONTH_BEFORE, in the form that dueDay takes.
 */
const monthBefore = {count: -1, unit: 'month', from: 'project'} as const;

// The rule's day counts unless it is before the day of sending. A month before March 10 is
// February 10, which holds when sent in January but becomes February 20 when sent on that day.
// Midway between March 2 and March 10 is March 6. Without a project date there is no due date.
test.each([
  {rule: monthBefore, sentOn: '2040-01-05T12:00:00Z', projectDay: '2040-03-10', due: '2040-02-10'},
  {rule: monthBefore, sentOn: '2040-02-20T12:00:00Z', projectDay: '2040-03-10', due: '2040-02-20'},
  {rule: monthBefore, sentOn: '2040-02-20T12:00:00Z', projectDay: null, due: null},
  {rule: {from: 'project'}, sentOn: '2040-03-12T12:00:00Z', projectDay: '2040-03-10', due: '2040-03-12'},
  {rule: {from: 'midway'}, sentOn: '2040-03-12T12:00:00Z', projectDay: '2040-03-10', due: '2040-03-12'},
  {rule: {from: 'midway'}, sentOn: '2040-03-02T12:00:00Z', projectDay: '2040-03-10', due: '2040-03-06'},
  // before midnight in Los Angeles
  {rule: monthBefore, sentOn: '2040-02-21T06:00:00Z', projectDay: '2040-03-10', due: '2040-02-20'},
] as const)('$rule for $projectDay, sent at $sentOn, is due on $due', ({rule, due, ...dates}) => {
  // Days are counted in the local time zone: 06:00 UTC on February 21 is still the evening of
  // February 20 in Los Angeles.
  vi.stubEnv('TZ', 'America/Los_Angeles');
  expect(dueDay(rule, dates)).toBe(due);
});

test("a smart file that is sent shortly before the project's date has no overdue payments, and those due on that day stay so", async () => {
  const {open, owner} = demo;
  const title = 'Garden wedding';
  const file = open(title);
  const {workspace_id} = (await owner.get(`m/flow/${smartFileId(title)}`)).body;
  const {event_date} = (await owner.get(`m/workspaces/${workspace_id}`)).body.event;
  const dues = async () => {
    const {variables} = (await owner.get(`m/flow/${smartFileId(title)}`, {active: true})).body;
    const payments = variables.filter(({type}: {type: string}) => type === 'payment_variable');
    return payments.map(({value}: {value: Payment}) => value.due_date);
  };
  await moveProject(workspace_id, day(10));
  await file.send('publish_flow');
  // With the project in ten days, the second payment is due midway, on day 5. Two weeks before the
  // project would be four days ago, so the third is due today.
  const asked = [today, day(5), today, day(10), null]; // the third one is due two weeks before the project's date
  expect(await dues()).toEqual(asked);

  wait(3);
  await moveProject(workspace_id, day(8));
  // The project is back on the date it had when the file was sent, so neither the detour nor
  // publishing again may change a due date.
  await moveProject(workspace_id, day(7)); // ten days after the file was sent
  await file.send('add_page', {pageTitle: 'More'});
  await file.send('publish_after_share');
  expect(await dues()).toEqual(asked);

  // Going back to the original date and then to the earlier one counts as a new move. Only the
  // third payment's day has passed by then, so it alone becomes the current day.
  await moveProject(workspace_id, event_date);
  await moveProject(workspace_id, day(7));
  expect(await dues()).toEqual(asked.with(2, day(0)));
});

test('moving a project to an earlier date makes no payment overdue at once, whatever is edited and undone afterwards', async () => {
  const {open, owner} = demo;
  const title = 'Garden wedding';
  const file = open(title);
  const {workspace_id} = (await owner.get(`m/flow/${smartFileId(title)}`)).body;
  const dues = async () => {
    const {variables} = (await owner.get(`m/flow/${smartFileId(title)}`)).body;
    const payments = variables.filter(({type}: {type: string}) => type === 'payment_variable');
    return payments.map(({value}: {value: Payment}) => value.due_date);
  };
  await moveProject(workspace_id, day(40));
  await file.send('publish_flow');
  // Midway to day 40 is day 20, and two weeks before it is day 26. Nothing has to be raised to the
  // day of sending yet.
  expect(await dues()).toEqual([today, day(20), day(26), day(40), null]);

  wait(15);
  // Kept as a fixed day, because day(0) will mean something else after the next wait.
  const moved = day(0);
  await file.send('add_page', {pageTitle: 'More'});
  // The project is now 18 days after sending. Midway would be day 9 and two weeks before would be
  // day 4, both already past on day 15, so both payments become due on the day of the move.
  await moveProject(workspace_id, day(3));
  const asked = [today, moved, moved, day(3), null];
  expect(await dues()).toEqual(asked);

  wait(2);
  // Undoing the added page must not bring back the due dates from before the move, which happened
  // after that edit.
  await file.send('edit_action', {action: 'undo'});
  expect((await file.view()).state?.isDirty).toBe(false);
  await file.send('add_page', {pageTitle: 'More'});
  await file.send('publish_after_share');
  expect(await dues()).toEqual(asked);

  // Payments that depend on the project's date lose their due date along with it, while the first
  // keeps the day of sending.
  await moveProject(workspace_id, '');
  expect(await dues()).toEqual([today, null, null, null, null]);
  // With a project date in the past, the three dependent payments are all due on the day of this
  // move.
  await moveProject(workspace_id, day(-1));
  expect(await dues()).toEqual([today, day(0), day(0), day(0), null]);
});

test("payments that need a choice of services first aren't overdue when clients choose, and keep their due dates afterwards", async () => {
  const {open, owner, server} = demo;
  const title = 'Choose your day';
  const file = open(title);
  const {workspace_id} = (await owner.get(`m/flow/${smartFileId(title)}`)).body;
  const {_id: to} = (await owner.get(`m/workspaces/${workspace_id}`)).body.members[1];
  const schedule = async () => {
    const {blocks, reports} = await file.view();
    const {block_id = ''} = blocks.find(({type}) => type === 'payment_schedule_block') ?? {};
    return reports[block_id].paymentBlocks as {blockId: string; dueDate: string}[];
  };
  const dues = async () => (await schedule()).map(({dueDate}) => dueDate);
  const afterSent = (smart_date_period: number) => ({
    date_calc_type: 'smart_date',
    smart_date_period,
    smart_date_period_type: 'day',
    smart_date_period_relation: 'after_sent',
  });
  // Adds payments so that there is one for each rule below and one more, which gets the fixed
  // date.
  for (const _ of ['weekly', 'monthly', 'chosen']) await file.send('create_payment_block');
  const rules = [{date_calc_type: 'date_sent'}, afterSent(7), afterSent(30), {date_calc_type: 'midway'}];
  for (const [index, {blockId}] of (await schedule()).entries()) {
    const blockData = rules[index] ?? {date_calc_type: 'fixed', fixed_date: day(5)};
    await file.send('update_payment_block', {blockId, blockData});
  }
  await moveProject(workspace_id, day(18));
  await file.send('publish_flow');

  const offer = (await file.view()).blocks.find(({type}) => type === 'services_selection_block');
  const choose = async (at: number) => {
    const items = [itemsOf(offer)[at]._id];
    const sent = {act: 'choose', to, block_id: offer?.block_id, items};
    expect((await server.post(`/flow/${smartFileId(title)}/acts`, sent)).status).toBe(200);
  };
  wait(10);
  await choose(0);
  // Counted from sending, the choice comes on day 10 and the project on day 18. The rules "on
  // sending", "7 days after" and "midway" have passed (days 0, 7 and 9), so they start again from
  // the choice: days 10, 17 and 14. Thirty days after sending is still ahead and stays on day 30.
  // The fixed date stays on day 5, although it has passed.
  const asked = [day(0), day(7), day(20), day(4), day(-5)].map(formatDay);
  expect(await dues()).toEqual(asked);
  wait(2);
  // A second choice, two days later, must not restart the count.
  await choose(1);
  expect(await dues()).toEqual(asked);
});

test('a copy of a smart file has no fixed due dates that have passed', async () => {
  const {open, owner} = demo;
  const source = smartFileId('Garden wedding');
  const file = open('Garden wedding');
  const duesIn = async (id: string) => {
    const {blocks, reports} = await editorOf(owner, id).view();
    const {block_id = ''} = blocks.find(({type}) => type === 'payment_schedule_block') ?? {};
    return reports[block_id].paymentBlocks as {blockId: string; dueDate: string; paymentStatus: string}[];
  };
  // The first date passes during the test and the second doesn't, so each copy shows both cases.
  const chosen = [day(5), day(300)];
  for (const [index, fixed_date] of chosen.entries()) {
    const {blockId} = (await duesIn(source))[index];
    await file.send('update_payment_block', {blockId, blockData: {date_calc_type: 'fixed', fixed_date}});
  }
  const {workspace_id} = (await owner.get(`m/flow/${source}`)).body;
  const other = projectId('Rosewood Gala');
  const copied = async (template_id: string, workspace_id: string) =>
    (await owner.post('flow/instance', {template_id, workspace_id})).body._id as string;
  // This copy is made while both dates are still ahead, so it keeps them, and later serves as a
  // source whose first date has passed.
  const early = (await owner.post('flow/', {flow_id: source, title: 'Early'})).body._id as string;
  const firstTwo = async (id: string) => (await duesIn(id)).slice(0, 2).map(({dueDate}) => dueDate);
  const known = chosen.map(formatDay);
  expect(await firstTwo(await copied(source, other))).toEqual(known);

  // Day 6, one day after the first fixed date.
  wait(6);
  const {navigate_to_edit} = await file.ask('edit_copy');
  // Only new copies lose the date that has passed. The files copied from keep theirs.
  for (const id of [source, early]) expect(await firstTwo(id)).toEqual(known);
  const late = (await owner.post('flow/', {flow_id: source, title: 'Late'})).body._id as string;
  const filled = await copied(source, other);
  // Copying within the same project makes no difference to fixed dates.
  const sameProject = [navigate_to_edit.newSmartFileId, await copied(source, workspace_id)];
  for (const id of [...sameProject, late, await copied(late, other), await copied(early, other), filled]) {
    expect(await firstTwo(id)).toEqual(['TBD', known[1]]);
  }

  // Inserting a single block from a template is another way of copying, so the old date must not
  // return through it.
  const {blocks} = await editorOf(owner, early).view();
  const blockId = blocks.find(({type}) => type === 'payment_schedule_block')?.block_id;
  const apply = {template: {_id: early}, blockId, blockType: 'payment_schedule_block'};
  expect((await editorOf(owner, filled).send('apply_reusable_sf_template', apply)).status).toBe(200);
  expect(await firstTwo(filled)).toEqual(['TBD', known[1]]);
});

describe('a classic file', () => {
  function opened(file_title: string) {
    const {owner} = demo;
    const file_id = classicFileId(file_title);
    const path = `workspace_files/${file_id}`;
    const read = async () => (await owner.get(path)).body;
    const payments = async () => (await read()).payments_container.payments as Payment[];
    // Each of these reads the file again from the server, so the results reflect the latest
    // version and project date.
    return {
      read,
      payments,
      dues: async () => (await payments()).map(({due_date}) => due_date),
      draft: () => owner.post(`${path}/draft`),
      change: (payment: Payment, changes: object) => owner.put(`${path}/payments/${payment._id}`, changes),
      async send(is_resend = false) {
        const email = {subject: 'For you', html_body: '<p>Here it is</p>'};
        await owner.runTask('send_file', {file_id, recipients_ids: [(await read()).bill_to._id], email, is_resend});
      },
    };
  }

  test('has no overdue payments when it is sent, and those due on that day stay so', async () => {
    const file = opened('Engagement proposal');
    const project = projectId('Lindqvist Engagement Session');
    const [retainer, rest] = await file.payments();
    await moveProject(project, day(20));
    // Only calc_type decides here: the rest of MONTH_BEFORE is still sent, but this payment is due
    // on the day of sending.
    await file.change(retainer, {date_calc_info: {...MONTH_BEFORE, calc_type: 'date_at_invoice'}});
    await file.change(rest, {date_calc_info: MONTH_BEFORE});
    await file.send();
    // A month before a project in 20 days has passed already, so the second payment is due today
    // as well.
    expect(await file.dues()).toEqual([today, today]);

    wait(2);
    // Sending the same version again is a reminder and doesn't set new due dates, unlike the new
    // version below.
    await file.send(true);
    await moveProject(project, day(19));
    expect(await file.dues()).toEqual([today, today]);

    await file.draft();
    await file.send(); // another offer, which nobody has accepted yet
    const sentToday = day(0);
    expect(await file.dues()).toEqual([sentToday, sentToday]);

    wait(3);
    // One payment is now made. From here on a new version keeps the other due date, even though it
    // is three days overdue.
    await file.change(retainer, {is_paid: true, charge_date: day(0), charge_description: 'cash'});
    await file.draft();
    await file.send();
    expect((await file.payments())[1]).toMatchObject({due_date: sentToday, payment_status: 'OVERDUE'});
  });

  test('has no overdue payments when the project gets an earlier date, and those due on that day stay so', async () => {
    const file = opened('Engagement proposal');
    const project = projectId('Lindqvist Engagement Session');
    await moveProject(project, day(90));
    await file.change((await file.payments())[1], {date_calc_info: MONTH_BEFORE});
    await file.send();

    // The project moves to day 30 after sending, so a month before it is around day 0. That has
    // passed by day 10, and the payment becomes due on the day of the move.
    wait(10);
    const moved = day(0);
    await moveProject(project, day(20));
    expect((await file.dues())[1]).toBe(moved);
    wait(1);
    // This move also gives a day in the past, but the due date from the first move stays, although
    // it was yesterday.
    await moveProject(project, day(18));
    expect((await file.dues())[1]).toBe(moved);
  });

  test('keeps its overdue payments in a new version, except for one whose due date the member changes', async () => {
    const file = opened('Wedding invoice'); // sent weeks ago
    // Fifteen days before this date is still two days ahead, so the move itself doesn't replace
    // the due date. After the wait of seven days it is five days past.
    await moveProject(projectId('Hollis & June'), day(17));
    wait(7);
    const [late] = await file.payments(); // due 15 days before the project's date
    expect(late.due_date).toBe(day(-5));
    await file.draft();
    await file.send();
    expect((await file.dues())[0]).toBe(day(-5));

    await file.draft();
    // The id read before the drafts still finds the payment in the new version. Giving it another
    // rule ends its overdue state: a month before the project has passed, so it is due on the
    // current day.
    await file.change(late, {date_calc_info: MONTH_BEFORE});
    expect((await file.dues())[0]).toBe(day(0));
    await file.send();
    expect((await file.dues())[0]).toBe(day(0));
  });

  test("has a copy without fixed due dates that have passed, and without due dates from another project's date", async () => {
    const {owner} = demo;
    const source = opened('Engagement proposal');
    const project = projectId('Lindqvist Engagement Session');
    const other = projectId('Rosewood Gala');
    await moveProject(project, day(100));
    // February has no 31st day, so a month before this date is the last day of February, the 29th
    // in 2040.
    await moveProject(other, '2040-03-31');
    const [first, second] = await source.payments();
    // The fixed day replaces the value '1' of the relative rule.
    await source.change(first, {date_calc_info: {...MONTH_BEFORE, calc_type: 'absolute', value: day(5)}});
    await source.change(second, {date_calc_info: MONTH_BEFORE});
    const from = async (id: string, origin: object) => {
      const {body} = await owner.post(`workspaces/${id}/workspace_files`, {file_type: 'proposal', ...origin});
      return (body.payments_container.payments as Payment[]).map(({due_date}) => due_date);
    };
    const copy = {base_file_id: (await source.read())._id};
    expect(await from(other, copy)).toEqual([day(5), '2040-02-29']);

    wait(6);
    // In the same project, the calculated date equals the source's. The fixed date was yesterday
    // and is left empty, which classic files express as null and smart files as 'TBD'.
    expect(await from(project, copy)).toEqual([null, (await source.dues())[1]]);
    expect(await from(other, copy)).toEqual([null, '2040-02-29']);
  });
});

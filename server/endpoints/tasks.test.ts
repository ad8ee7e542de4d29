/*
 * Tests the task endpoints over requests to a real test server filled with seed data. One server
 * runs for all tests, but its data is reset and the owner signs in again before each, so a test
 * may change records freely and rely on the seeded numbers. The helpers use whichever owner
 * session is current when they are called. Emails are checked through the server's outbox.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {ids} from '../seed/ids';
import {projectId} from '../seed/projects';
import {idOf} from '../storage/ids';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

const now = new Date();
/**
 * `getMonth` counts from 0, so January needs the `+ 1` to become 1. The parts carry no leading
 * zeros.
 */
const curr_date = [now.getMonth() + 1, now.getDate(), now.getFullYear()].join('/');
const counts = async () => (await owner.get('tasks/user/counts', {curr_date})).body;
/**
 * The seed holds 27 tasks, so a page of 30 fits them all. `params` comes last and can override the
 * page, its size and the date.
 */
const list = async (params: object) => (await owner.get('tasks', {curr_date, page: 1, perPage: 30, ...params})).body;

test('every filter lists as many tasks as it counts', async () => {
  const counted = await counts();
  expect(counted).toMatchObject({all: 27, completed: 8});
  for (const [filter_by, count] of Object.entries(counted)) {
    // The filter's name is compared along with the number so that a failure shows which filter is
    // off.
    expect([filter_by, (await list({filter_by})).length]).toEqual([filter_by, count]);
  }
  expect((await list({filter_by: 'everything'})).status).toBeUndefined();
});

test("tasks without a date come last in both directions, tasks without a project sort as an empty name, and pages don't overlap", async () => {
  for (const sort_desc of [false, true]) {
    const due = (await list({sort_by: 'due_date', sort_desc})).map((task: {due_date: string | null}) => task.due_date);
    const dated = due.filter(Boolean);
    expect(dated).toEqual(sort_desc ? [...dated].sort().reverse() : [...dated].sort());
    // Everything after the dated tasks must be null. A null between two dates would push a date
    // into this part and fail.
    expect(due.slice(dated.length).every((date: string | null) => date === null)).toBe(true);
    const named: object[] = await list({sort_by: 'project_name', sort_desc});
    // Unlike missing dates, missing project names change ends with the direction: first when
    // ascending, last when descending.
    expect(named.at(sort_desc ? -1 : 0)).toMatchObject({project_name: null});
    expect(named.at(sort_desc ? 0 : -1)).toMatchObject({project_name: expect.any(String)});
  }
  const ids = async (page: number) => (await list({page, perPage: 20})).map(({_id}: {_id: string}) => _id);
  // Pages of 20 give 20 and 7 ids. A task on both pages would be counted once in the set and leave
  // fewer than 27.
  expect(new Set([...(await ids(1)), ...(await ids(2))]).size).toBe(27);
});

test("the team can add, change, complete and delete a task, and strangers can't", async () => {
  const {body: task} = await owner.post('tasks', {
    description: 'Buy film',
    origin: 'tasks',
    workspace_id: projectId('Rosewood Gala'),
  });
  expect(task).toMatchObject({status: 'pending', project_name: 'Rosewood Gala', creator: {initials: 'ML'}});
  const member = await server.signIn('member');
  expect((await member.put(`tasks/${task._id}`, {status: 'completed'})).body.status).toBe('completed');
  const stranger = await server.signIn('new');
  expect((await stranger.delete(`tasks/${task._id}`)).status).toBe(404);
  await owner.delete(`tasks/${task._id}`);
  // The update serves as proof that the task is gone, as the reply to the deletion isn't checked.
  expect((await owner.put(`tasks/${task._id}`, {})).status).toBe(404);
});

test('only the creator and the assignee can see a task without a project', async () => {
  const [member, admin] = [await server.signIn('member'), await server.signIn('admin')];
  // The admin completes the second login step, so that the result below comes from who may see the
  // task and not from an unfinished sign-in.
  await admin.post('users/validate-login-2fa', {code: '123456'});
  const facts = {description: 'Ask for a raise', assignee_id: member.id};
  const {body: task} = await owner.post('tasks', facts);
  // Returns whether the task is listed and the status of an empty update, which tests access
  // without changing a field. It also compares the count with the list, so a hidden task can't
  // show up in the number.
  const seenBy = async ({get, put}: typeof owner) => {
    const all: {_id: string}[] = (await get('tasks', {curr_date, perPage: 100})).body;
    expect((await get('tasks/user/counts', {curr_date})).body.all).toBe(all.length);
    return [all.some(({_id}) => _id === task._id), (await put(`tasks/${task._id}`, {})).status];
  };
  expect(await seenBy(owner)).toEqual([true, 200]);
  expect(await seenBy(member)).toEqual([true, 200]);
  expect(await seenBy(admin)).toEqual([false, 404]);
});

/**
 * Seeded ids are derived from names, so a step can be addressed by its task's description.
 */
const stepPath = (description: string, project: string) =>
  `workspaces/${projectId(project)}/workflow_step/${idOf(`task ${description}`)}`;
/**
 * `as const` makes this a tuple, which TypeScript requires for spreading it into the two
 * parameters of `stepPath`.
 */
const PRICES = ['Send the price list to Marco', 'Castellano Family Portraits'] as const;
const approve = (path: string, words = {}) => owner.put(path, {approval_status: 'approved', ...words});

test('clients get the email and the file of an approved step, and not the description of the task', async () => {
  await server.set('email_template', idOf('email template Thank you for your inquiry'), {
    html_body: '<p>Dear <input value="name">,</p>',
  });
  await approve(stepPath('Thank Rosalind for reaching out', 'Rosewood Gala'));
  await approve(stepPath(...PRICES));
  await approve(stepPath('Call Ingrid', 'Lindqvist Engagement Session'));
  // Three steps are approved but two emails expected: `toMatchObject` also compares the length of
  // arrays, so the call to Ingrid must send nothing.
  expect(await server.outbox()).toMatchObject([
    {to: 'rosalind.achterberg@mail.example', subject: 'Thank you for reaching out', body: '<p>Dear Rosalind,</p>'},
    {subject: 'Our prices', body: expect.not.stringContaining('Marco'), files: ['Price list.pdf']},
  ]);
});

test('a step whose template was deleted sends the stored email, or the text that comes with the approval', async () => {
  const [task, path] = [idOf(`task ${PRICES[0]}`), stepPath(...PRICES)];
  // This `_id` belongs to no template, so the subject and body held on the task itself have to be
  // used.
  const letter = {_id: 'deleted', subject: 'Prices', html_body: '<p>Of last year</p>', file_attachments: []};
  await server.set('task', task, {letter});
  await approve(path);
  // The first approval completed the task, and a completed step can't be approved again. Without a
  // letter, the words in the second approval are all there is to send.
  await server.set('task', task, {status: 'pending', letter: null});
  await approve(path, {subject: 'Hello', body: '<p>My own words</p>'});
  expect(await server.outbox()).toMatchObject([
    {subject: 'Prices', body: '<p>Of last year</p>'},
    {subject: 'Hello', body: '<p>My own words</p>'},
  ]);
});

// Each row takes away one thing that sending needs: the letter of the task, or every project
// member but the owner.
test.each([
  {what: 'no email', kind: 'task', id: idOf(`task ${PRICES[0]}`), changes: {letter: null}, why: /no email to send/},
  {what: 'no client', kind: 'project', id: projectId(PRICES[1]), changes: {member_ids: [ids.owner]}, why: /no client/},
])("a member can't approve a step with $what, but can decline it", async ({kind, id, changes, why}) => {
  const path = stepPath(...PRICES);
  await server.set(kind, id, changes);
  expect(await approve(path)).toMatchObject({status: 409, body: {error_message: expect.stringMatching(why)}});
  expect(await server.outbox()).toEqual([]);
  // Declining still works after the refused approval, which shows that the refusal left the step
  // undecided.
  expect((await owner.put(path, {approval_status: 'declined'})).body.status).toBe('declined');
});

test.each([
  {archived_reason: 'Spam', isShown: false},
  {archived_reason: undefined, isShown: false},
  {archived_reason: 'Completed', isShown: true},
])('emails to approve are listed if their project was archived as $archived_reason: $isShown', async facts => {
  const project = projectId('Hollis & June');
  const theirs = async () =>
    (await list({perPage: 100})).filter(({workspace_id}: {workspace_id: string}) => workspace_id === project);
  const [before, all] = [await theirs(), (await counts()).all];
  const emails = before.filter(({type}: {type: string}) => type !== 'task');
  expect(emails).toHaveLength(2);

  await server.set('project', project, {active_state: false, archived_reason: facts.archived_reason});
  // `emails` holds the very objects of `before`, so `includes` can match them by identity.
  const left = facts.isShown ? before : before.filter((task: object) => !emails.includes(task));
  expect(await theirs()).toEqual(left);
  // If the emails are hidden, the total drops by exactly those two, from 27 to 25. Otherwise it
  // stays the same.
  expect((await counts()).all).toBe(all - before.length + left.length);
  // The project's own list keeps both approvals whatever the reason for archiving.
  const inProject = await owner.get(`tasks/workspaces/${project}`, {filter_by: 'approvals'});
  expect(inProject.body).toHaveLength(emails.length);
});

test('an approved step is sent, a declined one is not', async () => {
  // Fetched once, so the indexes below keep pointing to the same steps after the first has been
  // decided.
  const approvals = await list({filter_by: 'approvals'});
  const decide = (index: number, approval_status: string) => {
    const {workspace_id, _id} = approvals[index];
    return owner.put(`workspaces/${workspace_id}/workflow_step/${_id}`, {approval_status});
  };
  expect((await decide(0, 'approved')).body.status).toBe('completed');
  const sent = (await server.outbox()).length;
  expect(sent).toBeGreaterThan(0);
  expect((await decide(0, 'approved')).status).toBe(409);
  expect((await decide(1, 'declined')).body.status).toBe('declined');
  // Comparing with the number taken after the first approval covers both the repeated approval and
  // the declined step: neither may add an email.
  expect(await server.outbox()).toHaveLength(sent);
});

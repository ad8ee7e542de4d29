/*
 * Checks through HTTP requests how background tasks run, are polled and are repeated. The tests
 * rely on the rule that work is done when the task is requested, while its result is held back
 * until the third poll. The number of emails in the outbox shows how often the work was really
 * done.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {dataOf, editorOf} from '../page/testing';
import {projectId} from '../seed/projects';
import {smartFileId} from '../seed/smartFiles';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
let message: {flow_id: string; recipients_ids: string[]; email: object};

beforeAll(async () => {
  server = await startForTests();
});
// Each test starts from reset records, so the counts of emails start at zero. The recipient's id
// is looked up afresh in the project's members.
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn();
  const {members} = (await owner.get(`m/workspaces/${projectId('Rosewood Gala')}`)).body;
  const email = {subject: 'Your offer', html_body: '<p>Here it is</p>'};
  message = {flow_id: smartFileId('Gala offer'), recipients_ids: [members[1]._id], email};
});
afterAll(() => server.close());

/**
 * Only starts a task and never polls, so a test decides for itself whether the result has been
 * fetched.
 */
const begin = async (task_type: string, task_data: object): Promise<string> =>
  (await owner.post('client_pending_task', {task_type, task_data})).body.task_id;
/**
 * Each call counts as one poll, so the number of calls in a test matters.
 */
const ask = async (id: string) => (await owner.get('client_pending_tasks', {'task_ids[]': id})).body[0];
const emailsSent = async () => (await server.outbox()).length;

test('an email is sent even if the app is closed before it polls, and only once if the request is repeated', async () => {
  const id = await begin('share_flow', message);
  expect(await emailsSent()).toBe(1);
  expect(await begin('share_flow', message)).toBe(id);
  expect(await emailsSent()).toBe(1);
  // Another email text makes the data differ, so this isn't taken for a repeated request.
  await begin('share_flow', {...message, email: {subject: 'Your offer', html_body: '<p>And a word</p>'}});
  expect(await emailsSent()).toBe(2);
});

// Once a result has been polled for, the task no longer counts as unheard, and an equal request is
// new work.
test('a member who has got the result of an email can send the same one again', async () => {
  for (const count of [1, 2]) {
    expect((await owner.runTask('share_flow', message)).pending_task_state).toBe('finished');
    expect(await emailsSent()).toBe(count);
  }
});

// The fourth poll returns the same refusal as the third, since a reported task doesn't change any
// more.
test('a failed task returns its error message at the third poll, and runs again when it is requested again', async () => {
  const {recipients_ids, ...others} = message;
  const id = await begin('share_flow', others);
  const states = [await ask(id), await ask(id)].map(({pending_task_state}) => pending_task_state);
  expect(states).toEqual(['running', 'running']);
  const pending_task_error_message = 'This project has no participants to send the file to.';
  const refusal = {pending_task_state: 'aborted', pending_task_result: null, pending_task_error_message};
  expect([await ask(id), await ask(id)]).toEqual([refusal, refusal]);

  // Both requests are equal and close together. The ids still differ, because only finished tasks
  // are reused.
  const paper = {file_id: 'none', recipients_ids};
  expect(await begin('send_file', paper)).not.toBe(await begin('send_file', paper));
});

// The data is the same for both publications. If the first task were reused, "Flowers" would be
// missing from the client's page.
test('clients see the latest version of a file that is published twice in a row', async () => {
  const flow_id = smartFileId('Garden wedding');
  const file = editorOf(owner, flow_id);
  for (const pageTitle of ['Music', 'Flowers']) {
    await file.send('add_page', {pageTitle});
    await begin('publish_flow', {flow_id});
    const {pages} = dataOf(await server.get(`/flow/${flow_id}`)).view;
    expect(pages.map(({title}: {title: string}) => title)).toContain(pageTitle);
  }
});

test('a task that an earlier version of the server has only stored runs when the app polls', async () => {
  const id = await begin('share_flow', message);
  // Puts the task back into the state of one that was stored but not run. The first poll runs it,
  // which sends the second email, and the later polls don't run it again.
  await server.set('pending_task', id, {pending_task_state: 'running', pending_task_result: null, done_at: null});
  const states = [await ask(id), await ask(id), await ask(id)].map(({pending_task_state}) => pending_task_state);
  expect([states, await emailsSent()]).toEqual([['running', 'running', 'finished'], 2]);
});

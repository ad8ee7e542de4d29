/*
 * Runs `createPendingTask` against a test server whose answers are queued in advance. A test first
 * queues the poll answers, then `start` queues the answer with the task id and makes the call. The
 * tests share one server and one signed-in app.
 */
import {afterAll, beforeAll, expect, test, vi} from 'vitest';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {createPendingTask} from './createPendingTask';
import {mayHaveSucceeded} from './mayHaveSucceeded';
import {wait} from './wait';

vi.mock('./wait', {spy: true});

let server: Awaited<ReturnType<typeof startForTests>>;

const POLL = 'client_pending_tasks';
const respondNext = (task: object) => server.failNext(POLL, 200, {body: [task]});

beforeAll(async () => {
  server = await startForTests();
  await server.signInApp();
});

afterAll(() => server.close());

const start = async () => {
  await server.failNext('client_pending_task', 200, {body: {task_id: 't1'}});
  return createPendingTask('refund_payment', {});
};

// Five lost polls and one running state mean six waits of 500 ms, so this takes at least 3
// seconds.
test('waits for a running task although some requests for its state fail', async () => {
  await server.dropNext(POLL);
  for (const status of [502, 503, 504]) await server.failNext(POLL, status);
  await server.failNext(POLL, 200, {body: []});
  await respondNext({pending_task_state: 'running'});
  await respondNext({pending_task_state: 'finished', pending_task_result: 'paid back'});
  await expect(start()).resolves.toBe('paid back');
});

test('fails with the error message of the server, and at once if the task could not be started', async () => {
  await respondNext({pending_task_state: 'aborted', pending_task_error_message: 'Card expired'});
  await expect(start()).rejects.toBe('Card expired');

  // Only polls are repeated. Sending a lost start request again could run the refund twice.
  await server.dropNext('client_pending_task');
  await expect(createPendingTask('refund_payment', {})).rejects.toMatchObject({error: 1001});
});

test('the result is unknown if the server never lists the task', async () => {
  // Twenty empty lists reach `MAX_LOST_POLLS`; with real waits, the 19 pauses would take 9.5
  // seconds.
  vi.mocked(wait).mockImplementation(async () => {});
  await server.failNext(POLL, 200, {body: [], times: 20});
  const failure = await start().catch(error => error);
  // The next test needs real waits: its 300 ms must run out during the pause after the first poll.
  vi.mocked(wait).mockRestore();
  expect(mayHaveSucceeded(failure)).toBe(true);
});

test('gives up after the given time', async () => {
  await server.failNext('client_pending_task', 200, {body: {task_id: 't1'}});
  await respondNext({pending_task_state: 'running'});
  await expect(createPendingTask('auto_suggest_edit', {}, 300)).rejects.toBe('the pending task takes too long');
});

test('stops asking for the state after the member has switched the company', async () => {
  const polls = async () => (await server.requests()).filter(({path}) => path.endsWith(POLL)).length;
  const before = await polls();
  // The company changes during a poll, whose error then has a text as `details`. It isn't treated
  // as lost, so no second poll follows.
  server.duringNext(POLL, () => rootStore.userStore.setCompanyId('another'));
  await expect(start()).rejects.toMatchObject({details: 'user or company have changed'});
  expect(await polls()).toBe(before + 1);
});

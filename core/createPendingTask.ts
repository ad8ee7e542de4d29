import {Network} from '@/constants/Network';
import {api} from './api';
import {errorDetails, type RequestError} from './RequestError';
import {wait} from './wait';

type Task<Result> = {
  pending_task_state: string;
  pending_task_result: Result;
  pending_task_error_message?: string;
};

const POLL_EVERY_MS = 500;
const MAX_LOST_POLLS = 20;
/** No response, or the error of a proxy in front of the server. */
const LOST_CODES: (number | undefined)[] = [undefined, 502, 503, 504];

const notListed: RequestError = {error: Network.NETWORK_PROBLEM, details: new Error('no pending task found')};

const executePendingTask = (params: {task_type: string; task_data: object}) =>
  api.post<{task_id: string}>('client_pending_task', params);

const queryPendingTask = <Result>(taskId: string) =>
  api.get<Task<Result>[]>('client_pending_tasks', {task_ids: [taskId]}, true);

/** If a response is lost, the task may still be running. Starting it again would do everything twice. */
async function askAgainWhenLost<Result>(taskId: string, lostPolls = 1): Promise<Task<Result>> {
  try {
    const [task] = await queryPendingTask<Result>(taskId);
    if (!task) throw notListed;
    return task;
  } catch (failure) {
    // `details` is a text if the client itself has stopped the request, because the member has signed out or switched
    // the company.
    const isLost =
      LOST_CODES.includes(errorDetails(failure).code) && typeof (failure as RequestError).details !== 'string';
    if (!isLost || lostPolls === MAX_LOST_POLLS) throw failure;
  }
  await wait(POLL_EVERY_MS);
  return askAgainWhenLost(taskId, lostPolls + 1);
}

/** For a long task, such as sending a file or a refund. Waits for its result, but no longer than `longestMs`. */
export async function createPendingTask<Result = unknown>(
  task_type: string,
  task_data: object,
  longestMs = Number.POSITIVE_INFINITY,
): Promise<Result> {
  const {task_id} = await executePendingTask({task_type, task_data});
  const end = Date.now() + longestMs;
  while (Date.now() < end) {
    const task = await askAgainWhenLost<Result>(task_id);
    if (task.pending_task_state === 'finished') return task.pending_task_result;
    if (task.pending_task_state === 'aborted') throw task.pending_task_error_message;
    await wait(POLL_EVERY_MS);
  }
  throw 'the pending task takes too long';
}

import {isEqual} from 'es-toolkit';
import {type Call, forMembers} from '../http/endpoints';
import {badRequest, HttpError} from '../http/HttpError';
import {Input} from '../http/Input';
import {jobs} from '../jobs';
import {companies} from '../records/companies';
import {type PendingTask, pendingTasks} from '../records/pendingTasks';
import {newId} from '../storage/ids';

const POLLS = 3;
const REPEATED_WITHIN_MS = 10_000;

/** Runs a task and stores the result. If the task fails, none of its changes are saved. */
function finish(call: Call, task: PendingTask) {
  const {records} = call;
  const {type, data, company_id} = task;
  const company = records.get(companies, company_id) ?? call.company;
  const keep = (outcome: Partial<PendingTask>) =>
    records.put(pendingTasks, {...task, done_at: new Date().toISOString(), ...outcome});
  try {
    return records.together(() => {
      const result = jobs[type]({...call, company, params: {}, input: new Input(data)});
      return keep({pending_task_state: 'finished', pending_task_result: result ?? {}});
    });
  } catch (error) {
    if (!(error instanceof HttpError)) console.error(`The task ${type} failed`, error);
    const message = error instanceof HttpError ? error.message : 'Something went wrong. Please try again.';
    return keep({pending_task_state: 'aborted', pending_task_error_message: message});
  }
}

/**
 * Finds the same task if it was finished a moment ago and the app hasn't polled for its result. Browsers repeat a
 * request by themselves when its connection is lost, and the work must not be done twice. Publishing runs again,
 * because the file may have changed since. Failed tasks run again, because they have saved nothing.
 */
function doneAlready({records}: Call, {user_id, company_id, type, data}: PendingTask) {
  if (type === 'publish_flow') return undefined;
  const from = new Date(Date.now() - REPEATED_WITHIN_MS).toISOString();
  const unheard = {user_id, done_at: {from, before: '9'}, company_id, type, polls: 0, pending_task_state: 'finished'};
  return records.all(pendingTasks, unheard).find(task => isEqual(task.data, data));
}

/** Returns the result of a task at the third poll. Before that, the task is reported as running. */
function poll(call: Call, task: PendingTask) {
  if (task.polls >= POLLS) return task;
  // Tasks from earlier versions of the server only start at the first poll.
  const {_id} = task.pending_task_state === 'running' ? finish(call, task) : task;
  const asked = call.records.change(pendingTasks, _id, {polls: task.polls + 1});
  if (asked.polls >= POLLS) return asked;
  return {pending_task_state: 'running', pending_task_result: null, pending_task_error_message: null};
}

export const pendingTaskEndpoints = forMembers({
  'POST client_pending_task': call => {
    const {caller, company, input} = call;
    const type = input.text('task_type');
    if (!Object.hasOwn(jobs, type)) throw badRequest(`There is no task of type "${type}".`);
    const task: PendingTask = {
      _id: newId(),
      user_id: caller._id,
      company_id: company._id,
      type,
      data: input.record('task_data'),
      polls: 0,
      pending_task_state: 'running',
      pending_task_result: null,
      pending_task_error_message: null,
    };
    return {task_id: (doneAlready(call, task) ?? finish(call, task))._id};
  },
  'GET client_pending_tasks': call =>
    call.records
      .several(pendingTasks, call.input.texts('task_ids'))
      .filter(({user_id}) => user_id === call.caller._id)
      .map(task => poll(call, task))
      .map(({pending_task_state, pending_task_result, pending_task_error_message}) => ({
        pending_task_state,
        pending_task_result,
        pending_task_error_message,
      })),
});

/*
 * Runs longer jobs as tasks that the client starts and then asks about. There is no worker behind
 * it: starting only stores the task as running, and the job itself is done within the request that
 * asks for the third time. The stored state then decides what later questions get.
 */
import {type Call, forMembers} from '../http/endpoints';
import {Input} from '../http/Input';
import {badRequest, Refusal} from '../http/Refusal';
import {jobs} from '../jobs';
import {companies} from '../records/companies';
import {type PendingTask, pendingTasks} from '../records/pendingTasks';
import {newId} from '../storage/ids';

/**
 * With 3, the first two questions answer "running" and the third one does the work and answers
 * with its outcome.
 */
const POLLS = 3;

/** Does the work, all of it or nothing. */
function finish(call: Call, {type, data, company_id}: PendingTask): Partial<PendingTask> {
  // The person may have switched businesses since the start, so the job runs for the business
  // stored with the task.
  const company = call.records.get(companies, company_id) ?? call.company;
  try {
    const result = call.records.together(() => jobs[type]({...call, company, params: {}, input: new Input(data)}));
    return {pending_task_state: 'finished', pending_task_result: result ?? {}};
  } catch (error) {
    // A Refusal carries words meant for the client; other errors are logged and replaced by a
    // general sentence.
    if (!(error instanceof Refusal)) console.error(`The task ${type} failed`, error);
    const message = error instanceof Refusal ? error.message : 'Something went wrong. Please try again.';
    return {pending_task_state: 'aborted', pending_task_error_message: message};
  }
}

function poll(call: Call, task: PendingTask) {
  // A finished or aborted task is returned untouched, which keeps its job from running again.
  if (task.pending_task_state !== 'running') return task;
  const polls = task.polls + 1;
  return call.records.change(pendingTasks, task._id, {polls, ...(polls >= POLLS && finish(call, task))});
}

export const pendingTaskEndpoints = forMembers({
  'POST client_pending_task': ({records, caller, company, input}) => {
    const type = input.text('task_type');
    // Looks at own keys only, so that an inherited name such as "toString" is not taken for a job.
    if (!Object.hasOwn(jobs, type)) throw badRequest(`There is no task of type "${type}".`);
    const task = records.put(pendingTasks, {
      _id: newId(),
      user_id: caller._id,
      company_id: company._id,
      type,
      data: input.record('task_data'),
      polls: 0,
      pending_task_state: 'running',
      pending_task_result: null,
      pending_task_error_message: null,
    });
    return {task_id: task._id};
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

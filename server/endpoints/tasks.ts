/*
 * Lists, counts, creates, changes and deletes a member's tasks, and lets the member approve or
 * decline a step of a project's workflow. Reads start from tasksOf, or from tasksIn for one
 * project, then pass through a filter of taskFilters. Requests that name a single task look it up
 * with taskFor, and new or changed fields come from changesFrom, which checks them before a record
 * is written. Approving a step goes through decide, which sends the email first and changes the
 * status afterwards.
 */
import {day} from '../days';
import {dayFrom} from '../http/dayFrom';
import {type Call, forMembers} from '../http/endpoints';
import {escapeHtml} from '../http/escapeHtml';
import {badRequest, conflict, notFound} from '../http/HttpError';
import type {Input} from '../http/Input';
import {servedClientsOf} from '../records/clients';
import {sendEmail} from '../records/emails';
import {emailTemplates} from '../records/emailTemplates';
import {isGivenUp, type Project, projects} from '../records/projects';
import {isWaitingForApproval, type Task, taskFilters, taskResponse, tasks} from '../records/tasks';
import {type User, users} from '../records/users';
import {newId} from '../storage/ids';
import {ownProjectFor} from './access';

/** The member's current day, which the app sends as "MM/DD/YYYY", and the last of the seven days that begin with it. */
function daysFrom(input: Input) {
  // Given "03/05/2024", the result is 2024-03-05 and, six days later, 2024-03-11. Without
  // "curr_date" the split leaves the year undefined, and day(0) is used instead.
  const [month, dayOfMonth, year] = input.textOr('curr_date', '').split('/');
  const date = new Date(year ? `${year}-${month}-${dayOfMonth}` : day(0));
  // This has to come before toISOString, which throws a RangeError for an invalid date and would
  // turn a wrong input into a server error.
  if (Number.isNaN(date.getTime())) throw badRequest('"curr_date" has to be a day such as 03/05/2024.');
  const today = date.toISOString().slice(0, 10);
  date.setUTCDate(date.getUTCDate() + 6);
  return [today, date.toISOString().slice(0, 10)] as const;
}

function filtered(all: Task[], input: Input) {
  const name = input.textOr('filter_by', '') || 'all';
  // Only the object's own keys count: a name such as "constructor" is inherited, so a plain lookup
  // would find a function that is no filter.
  if (!Object.hasOwn(taskFilters, name)) throw badRequest(`There is no filter "${name}".`);
  const days = daysFrom(input);
  return all.filter(task => taskFilters[name](task, ...days));
}

/**
 * Gives one number for each name that "filter_by" accepts. The filters run independently, so a
 * task can be counted under several names and the numbers needn't add up to the number of tasks.
 */
function countsOf(all: Task[], input: Input) {
  const days = daysFrom(input);
  const countOf = (name: string) => all.filter(task => taskFilters[name](task, ...days)).length;
  return Object.fromEntries(Object.keys(taskFilters).map(name => [name, countOf(name)]));
}

/** Tasks in a project are for the whole team, all others only for their creator and their assignee. */
const isFor = ({caller}: Call, {company_id, workspace_id, creator_id, assignee_id}: Task) =>
  caller.company_ids.includes(company_id) && (!!workspace_id || [creator_id, assignee_id].includes(caller._id));

/** Whether a task is still needed. Emails and files that wait for approval aren't, once their project was given up. */
function isNeeded({records}: Call, task: Task) {
  // Becomes false for a task that doesn't wait for approval, and undefined if its project isn't
  // found. Both count as "no project" below, so such a task stays in the list.
  const project = isWaitingForApproval(task) && records.get(projects, task.workspace_id ?? undefined);
  return !project || !isGivenUp(project);
}

/**
 * The query narrows by company, then isFor and isNeeded drop what this member shouldn't see or no
 * longer needs.
 */
const tasksOf = (call: Call) =>
  call.records.all(tasks, {company_id: call.company._id}).filter(task => isFor(call, task) && isNeeded(call, task));
/**
 * Skips isFor and isNeeded: ownProjectFor picks the project, whose tasks are for the whole team,
 * and steps of a given-up project still appear here.
 */
const tasksIn = (call: Call) => call.records.all(tasks, {workspace_id: ownProjectFor(call)._id});

/** Tasks without a date come last in either direction. */
function sorted<Row extends object>(rows: Row[], key: keyof Row, isDescending: boolean) {
  const textOf = (row: Row) => String(row[key] ?? '').toLowerCase();
  return [...rows].sort((a, b) => {
    const [one, other] = [textOf(a), textOf(b)];
    // If only the first row has no date, this is 1 - 0 = 1 and puts it last. It returns before
    // isDescending is looked at, so the direction can't move it. Two rows without a date give 0
    // and keep their order.
    if (key === 'due_date' && !(one && other)) return Number(!one) - Number(!other);
    return isDescending ? other.localeCompare(one) : one.localeCompare(other);
  });
}

function pageOfTasks(call: Call) {
  const {records, input} = call;
  const {limit, offset} = input.page('page', 'perPage', {size: 30});
  // Only these three names can be sorted by. An unknown or missing "sort_by" falls back to the due
  // date instead of failing.
  const key = (['description', 'due_date', 'project_name'] as const).find(name => name === input.all.sort_by);
  const rows = filtered(tasksOf(call), input).map(task => taskResponse(records, task));
  // Sorting works on finished responses, because the sort key is read from them, and comes before
  // the slice, so that pages continue one order through the whole list.
  return sorted(rows, key ?? 'due_date', input.flag('sort_desc')).slice(offset, offset + limit);
}

function taskFor(call: Call) {
  const task = call.records.get(tasks, call.params.task);
  // A task that doesn't exist and one that isn't for this member give the same error, so the
  // response doesn't tell them apart.
  if (!task || !isFor(call, task)) throw notFound('This task');
  return task;
}

/**
 * Returns only the fields that were sent, so a change leaves the others as they are. A null for
 * the project, the assignee or the due date counts as sent.
 */
function changesFrom(call: Call): Partial<Task> {
  const {input, records, company} = call;
  const project = input.textOr('workspace_id', null);
  // Called for its check alone; the result isn't used.
  if (project) ownProjectFor(call, project);
  const assignee = input.textOr('assignee_id', null);
  // An assignee has to belong to the company of this call. An unknown id fails the same way, since
  // undefined is not true.
  if (assignee && !records.get(users, assignee)?.company_ids.includes(company._id)) throw notFound('This colleague');
  const status = (['pending', 'completed'] as const).find(known => known === input.all.status);
  if (input.has('status') && !status) throw badRequest('A task is "pending" or "completed".');
  return {
    ...input.changes('description'),
    ...(input.has('due_date') && {due_date: dayFrom(input.textOr('due_date', null))}),
    ...(input.has('workspace_id') && {workspace_id: project}),
    ...(input.has('assignee_id') && {assignee_id: assignee}),
    ...(status && {status}),
  };
}

/** The `<input>` elements in a template are placeholders for the client's first name. */
const fillGaps = (html: string, {first_name}: User) =>
  html.replace(/<input[^>]*>/g, () => escapeHtml(first_name || 'there'));

/** Uses the current template, or if the member has deleted that, the copy from the start of the automation. */
function sendStep({records, caller, input}: Call, project: Project, {letter}: Task) {
  // Both this check and the one for an empty body throw before anything is sent, so decide never
  // reaches its status change and the step stays pending.
  const recipients = servedClientsOf(records, {workspace_id: project._id});
  if (!recipients.length) throw conflict('This project has no client to email.');
  const template = records.get(emailTemplates, letter?._id) ?? letter;
  // The member's edited text wins and is sent as it is. Gaps are filled only in the template, and
  // with the first client's name, even if the email goes to several recipients.
  const html_body = input.textOr('body', '') || fillGaps(template?.html_body ?? '', recipients[0]);
  if (!html_body) {
    throw conflict('This step has no email to send. Please email your client yourself and delete the step.');
  }
  sendEmail(records, project, {
    type: 'workspace_email',
    sender: caller,
    recipients,
    subject: input.textOr('subject', '') || (template?.subject ?? ''),
    html_body,
    images: template?.image_attachments,
    files: template?.file_attachments,
  });
}

/**
 * Any text other than "approved" declines the step, but a missing one is an error.
 */
function decide(call: Call) {
  const {records, input} = call;
  const project = ownProjectFor(call);
  const task = taskFor(call);
  if (task.workspace_id !== project._id || task.source !== 'workflow') throw notFound('This step');
  // Keeps a repeated request from sending the client the same email twice.
  if (task.status !== 'pending') throw conflict('This step was already approved or declined.');
  const isApproved = input.text('approval_status') === 'approved';
  // Has to come before the status change, so that a step whose email can't be sent isn't marked as
  // completed. Steps of type "task" have no email and are just completed.
  if (isApproved && task.type !== 'task') sendStep(call, project, task);
  return taskResponse(records, records.change(tasks, task._id, {status: isApproved ? 'completed' : 'declined'}));
}

export const taskEndpoints = forMembers({
  'GET tasks': pageOfTasks,
  'GET tasks/user/counts': call => countsOf(tasksOf(call), call.input),
  'GET tasks/workspaces/:project/counts': call => countsOf(tasksIn(call), call.input),
  'GET tasks/workspaces/:project': call =>
    filtered(tasksIn(call), call.input).map(task => taskResponse(call.records, task)),
  'POST tasks': call => {
    const {records, caller, company, input} = call;
    // The order of the fields matters: changesFrom replaces the defaults above it, and the
    // description comes last so that a missing or null one is stored as empty text. A task in a
    // project takes the project's company, which may differ from that of the call.
    const task = records.put(tasks, {
      _id: newId(),
      company_id: records.get(projects, input.textOr('workspace_id', null) ?? undefined)?.company_id ?? company._id,
      status: 'pending',
      source: 'manual',
      type: 'task',
      due_date: null,
      workspace_id: null,
      workflow_id: null,
      workflow_name: null,
      assignee_id: null,
      creator_id: caller._id,
      origin: input.textOr('origin', ''),
      ...changesFrom(call),
      description: input.textOr('description', ''),
    });
    return taskResponse(records, task);
  },
  'PUT tasks/:task': call => {
    // Looked up first, so that a member can't change a task that isn't for them.
    const {_id} = taskFor(call);
    return taskResponse(call.records, call.records.change(tasks, _id, changesFrom(call)));
  },
  'DELETE tasks/:task': call => {
    call.records.remove(tasks, taskFor(call)._id);
    return {};
  },
  'PUT workspaces/:project/workflow_step/:task': call => call.records.together(() => decide(call)),
});

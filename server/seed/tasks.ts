/*
 * Stores the demo tasks of the studio. Short rows give the description, due day, project and
 * details, and seedTasks fills in the defaults of a pending task that was written by hand. Rows
 * made with `automation` stand for tasks that come from a workflow; for these, emailOf follows the
 * workflow's step to its email template. That lookup reads stored records, so workflows and
 * templates have to be seeded before the tasks.
 */
import {day} from '../days';
import {emailTemplates} from '../records/emailTemplates';
import {type Task, tasks} from '../records/tasks';
import {workflows} from '../records/workflows';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {ids} from './ids';
import {projectId} from './projects';

/**
 * The due day counts from today, and null means no due date. A row that needs details but no
 * project has to pass undefined in between.
 */
type Row = [description: string, due: number | null, project?: string, details?: Partial<Task>];

/**
 * The details of a task from a workflow. The workflow's id is derived from its name, and further
 * details come last, so `done` turns the task into a completed one.
 */
const automation = (type: Task['type'], workflow: string, details: Partial<Task> = {}): Partial<Task> => ({
  source: 'workflow',
  type,
  workflow_id: idOf(`workflow ${workflow}`),
  workflow_name: workflow,
  ...details,
});

/**
 * These two names must match the stored workflows exactly, since emailOf finds a workflow by the
 * id derived from its name.
 */
const THANKS = 'Thank every new lead';
const PRICES = 'Send the price list';
const done: Partial<Task> = {status: 'completed'};
const forInes: Partial<Task> = {assignee_id: ids.member};

const rows: Row[] = [
  ['Charge both batteries', 0, 'Whitaker & Cole Wedding'],
  ['Print the plan of the day', 0, 'Whitaker & Cole Wedding', forInes],
  ['Call the vineyard about parking', 0, 'Hollis & June'],
  ['Order memory cards', 0],
  ['Answer Nadia', -2, 'Nadia & Owen'],
  ['Pay the album maker', -2],
  ['Send the contract again', -2, 'Delgado Beach Elopement', forInes],
  ['Visit the boat house', 4, 'Hollis & June', forInes],
  ['Choose twenty pictures for the blog', 4],
  ['Ask for the guest list', 4, 'Hollis & June'],
  ['Book the second photographer', 4, 'Petra & Milo'],
  ['Renew the insurance', 20],
  ['Write the wedding story', 20, 'Moreau Wedding'],
  ['Retouch the family pictures', 20, 'Sato Wedding', forInes],
  ['Plan the open house', 20, 'Studio Open House'],
  ['Sort the old hard drives', null],
  ['Find a new tripod', null],
  ['Think of a gift for June', null, 'Hollis & June'],
  ['Update the price list', null, undefined, forInes],
  ['Thank Rosalind for reaching out', 0, 'Rosewood Gala', automation('email', THANKS)],
  ['Send the price list to Marco', 4, 'Castellano Family Portraits', automation('file', PRICES)],
  ['Thank June for reaching out', 4, 'Hollis & June', automation('email', THANKS)],
  ['Review Nadia’s form', -2, 'Nadia & Owen', automation('task', PRICES)],
  ['Call Ingrid', 20, 'Lindqvist Engagement Session', automation('task', THANKS)],
  ['Send the price list to Hollis', -2, 'Hollis & June', automation('file', PRICES)],
  ['Clean the lenses', -2, undefined, done],
  ['Send the first invoice', -4, 'Hollis & June', done],
  ['Meet at the market', -50, 'Hollis & June', done],
  ['Collect the album', -9, 'Moreau Wedding', done],
  ['Back up the wedding', -40, 'Sato Wedding', {...done, ...forInes}],
  ['Thank Hollis for reaching out', -59, 'Hollis & June', automation('email', THANKS, done)],
  ['Send the price list to Petra', -20, 'Petra & Milo', automation('file', PRICES, done)],
  ['Check Petra’s form', -21, 'Petra & Milo', automation('task', THANKS, done)],
  ['Send the price list to Soo-ah', -25, 'Kim Maternity Session', automation('file', PRICES, {status: 'declined'})],
  ['Order paper for prints', 4],
  ['Ask Theo about the taxes', 20, undefined, {assignee_id: ids.admin}],
];

/**
 * Finds the template for a task's letter through the first workflow step of the same type. Tasks
 * without a workflow, or without any details, have no step, so the template is looked up with
 * undefined.
 */
function emailOf(records: Records, {workflow_id, type}: Partial<Task> = {}) {
  const step = records.get(workflows, workflow_id ?? undefined)?.steps.find(each => each.type === type);
  return records.get(emailTemplates, step?.email_template_id);
}

export function seedTasks(records: Records) {
  for (const [description, due, project, details] of rows) {
    // The details are spread last and win over the defaults, including the assignee. Without one,
    // the owner gets the task, except that descriptions beginning with "O", such as "Order memory
    // cards", stay unassigned. The id comes from the description, so descriptions have to be
    // unique.
    records.put(tasks, {
      _id: idOf(`task ${description}`),
      company_id: ids.studio,
      description,
      status: 'pending',
      source: 'manual',
      type: 'task',
      due_date: due === null ? null : day(due),
      workspace_id: project ? projectId(project) : null,
      workflow_id: null,
      workflow_name: null,
      assignee_id: description.startsWith('O') ? null : ids.owner,
      creator_id: ids.owner,
      letter: emailOf(records, details),
      ...details,
    });
  }
}

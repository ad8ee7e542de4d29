/*
 * Creates one pending task per step of a workflow, due today and assigned to the member
 * responsible for the project. Without a workflow, or with an id that no longer exists, it creates
 * none.
 */
import {day} from '../../days';
import {emailTemplates} from '../../records/emailTemplates';
import type {Project} from '../../records/projects';
import {responsibleFor} from '../../records/responsibleFor';
import {tasks} from '../../records/tasks';
import {workflows} from '../../records/workflows';
import {newId} from '../../storage/ids';
import type {Records} from '../../storage/Records';

/** The steps wait for the member's approval. */
export function startAutomation(records: Records, project: Project, workflow_id?: string | null) {
  const {_id, company_id} = project;
  const member_id = responsibleFor(records, project);
  const workflow = records.get(workflows, workflow_id ?? undefined);
  for (const {type, description, email_template_id} of workflow?.steps ?? []) {
    // The email template is looked up now and placed in the task itself, next to the workflow's
    // title, so the task can be shown without the workflow.
    records.put(tasks, {
      _id: newId(),
      company_id,
      description,
      type,
      status: 'pending',
      source: 'workflow',
      due_date: day(0),
      workspace_id: _id,
      workflow_id: workflow?._id ?? null,
      workflow_name: workflow?.title ?? null,
      assignee_id: member_id,
      creator_id: member_id,
      letter: records.get(emailTemplates, email_template_id),
    });
  }
}

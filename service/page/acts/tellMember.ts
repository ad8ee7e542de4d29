/*
 * Lets the member behind a project know what a client did with a smart file. One event becomes two
 * records: an entry in the file's activity and a notification to the project's creator.
 */
import {noteFlowActivity} from '../../records/flowActivity';
import {notify} from '../../records/notifications';
import {projects} from '../../records/projects';
import type {SmartFile} from '../../records/smartFiles';
import type {User} from '../../records/users';
import type {Records} from '../../storage/Records';

/** Payments have a word of their own among the notifications. */
const noticeOf: Record<string, string> = {paid: 'flow_payment_received', pending: 'flow_payment_received'};

/** Of whom the member reads. */
export type Teller = Pick<User, '_id' | 'full_name' | 'first_name'>;

/**
 * Extra facts go separate ways: activity into the entry, notice into the notification.
 */
type Told = {type: string; activity?: object; notice?: object};

export function tellMember(records: Records, file: SmartFile, client: Teller, {type, activity, notice}: Told) {
  // Without a project there is nobody to tell, and the activity is not noted either.
  const project = records.get(projects, file.workspace_id ?? undefined);
  if (!project) return;
  noteFlowActivity(records, file, client, type, activity);
  // "paid" is noted as "paid" above but notified as flow_payment_received; a type without an entry
  // keeps its name. The notice is spread last and can replace the common facts.
  notify(records, {
    user_id: project.creator_id,
    company_id: file.company_id,
    type: noticeOf[type] ?? type,
    mobile_data: {
      client_name: client.full_name,
      full_name: client.full_name,
      first_name: client.first_name,
      project_name: project.event.event_name,
      workspace_id: project._id,
      flow_id: file._id,
      flow_title: file.title,
      ...notice,
    },
  });
}

/*
 * Records what a client did on a file and tells the company's members about it. The action is
 * first noted as flow activity, then a notification goes to the member responsible for the
 * project. Other members whose signature is still awaited get one too, built from the same data
 * with another recipient and type.
 */
import {noteFlowActivity} from '../../records/flowActivity';
import {notify} from '../../records/notifications';
import {projects} from '../../records/projects';
import {responsibleFor} from '../../records/responsibleFor';
import type {SmartFile} from '../../records/smartFiles';
import {type User, users} from '../../records/users';
import type {Records} from '../../storage/Records';

/** Notifications about payments have another type than the feed's entries. */
const noticeOf: Record<string, string> = {paid: 'flow_payment_received', pending: 'flow_payment_received'};

export type Sender = Pick<User, '_id' | 'full_name' | 'first_name'>;

type Told = {type: string; activity?: object; notice?: object & {missing_member_sign_data?: Pick<User, '_id'>[]}};

/** The colleagues who still have to sign a contract after all clients have signed it. */
function awaitedOf(records: Records, {company_id}: SmartFile, {missing_member_sign_data = []}: Told['notice'] = {}) {
  const signers = records.several(
    users,
    missing_member_sign_data.map(({_id}) => _id),
  );
  // The ids come from the notice, so signers who don't belong to the file's company are dropped
  // here.
  return signers.filter(({company_ids}) => company_ids.includes(company_id));
}

/**
 * Without a project nothing happens at all: no activity is noted either.
 */
export function notifyMember(records: Records, file: SmartFile, client: Sender, {type, activity, notice}: Told) {
  const project = records.get(projects, file.workspace_id ?? undefined);
  if (!project) return;
  noteFlowActivity(records, file, client, type, activity);
  // The notice is spread last, so its keys win over the fields above it.
  const told = {
    company_id: file.company_id,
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
  };
  const user_id = responsibleFor(records, project);
  // Types without an entry in the table pass through unchanged.
  notify(records, {...told, user_id, type: noticeOf[type] ?? type});
  for (const {_id} of awaitedOf(records, file, notice)) {
    // The responsible member was just notified, so this avoids a second notification.
    if (_id !== user_id) notify(records, {...told, user_id: _id, type: 'flow_awaiting_countersign'});
  }
}

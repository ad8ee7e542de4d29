import type {Records} from '../storage/Records';
import {invoiceIn} from './invoices';
import {projects} from './projects';
import type {Revision, SmartFile} from './smartFiles';
import {users} from './users';

/** The clients of the project that a file belongs to, as they joined it. */
export function clientsOf(records: Records, {workspace_id}: Pick<SmartFile, 'workspace_id'>) {
  const project = records.get(projects, workspace_id ?? undefined);
  return records.several(users, project?.member_ids ?? []).filter(user => user.system_user_type === 'client');
}

/** Whom the business serves there. Clients who join as collaborators sign and pay only what the member gives them. */
export function servedClientsOf(records: Records, file: Pick<SmartFile, 'workspace_id'>) {
  const {collaborator_ids = []} = records.get(projects, file.workspace_id ?? undefined) ?? {};
  return clientsOf(records, file).filter(({_id}) => !collaborator_ids.includes(_id));
}

export const firstClientOf = (records: Records, file: Pick<SmartFile, 'workspace_id'>) =>
  servedClientsOf(records, file)[0];

type Invoice = {records: Records; file: Pick<SmartFile, 'workspace_id'>; revision: Revision};

/** Whom a file's invoice names, else the first client of its project. */
export const billedTo = ({records, file, revision}: Invoice) =>
  records.get(users, invoiceIn(revision).header?.content?.bill_to_id as string | undefined) ??
  firstClientOf(records, file);

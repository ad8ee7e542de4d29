import type {Records} from '../storage/Records';
import {invoiceIn} from './invoices';
import {projects} from './projects';
import {paymentsOf, type Revision, type SmartFile} from './smartFiles';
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

type Named = {
  records: Records;
  file: Pick<SmartFile, 'workspace_id' | 'recurring_payments'>;
  revision: Revision;
};

/**
 * The client whom a file names. Where the business serves nobody else, that is the collaborator who signs its contract, or
 * who has begun to pay.
 */
export function clientNamedIn({records, file, revision}: Named) {
  const signers = revision.blocks.flatMap(({signatures = []}) => signatures.map(({signee_id}) => signee_id));
  const isPaidAtAll = [...paymentsOf(revision), ...file.recurring_payments].some(({is_paid}) => is_paid);
  return firstClientOf(records, file) ?? clientsOf(records, file).find(({_id}) => isPaidAtAll || signers.includes(_id));
}

/** Whom a file's invoice names, else the file's client. */
export const billedTo = (named: Named) =>
  named.records.get(users, invoiceIn(named.revision).header?.content?.bill_to_id as string | undefined) ??
  clientNamedIn(named);

import type {Records} from '../storage/Records';
import {invoiceIn} from './invoices';
import {type Project, projects} from './projects';
import {paymentsOf, type Revision, revisionOf, type SmartFile} from './smartFiles';
import {type User, users} from './users';

type Placed = Pick<SmartFile, 'workspace_id'>;

const projectOf = (records: Records, {workspace_id}: Placed) => records.get(projects, workspace_id ?? undefined);

/** The members of a project who do not work for its business, as they joined it. */
const guestsOf = (records: Records, project: Project | undefined) =>
  records
    .several(users, project?.member_ids ?? [])
    .filter(user => !user.company_ids.includes(project?.company_id ?? ''));

/** Who works on a project for a business of their own. Older projects do not name them. */
export const collaboratorsOf = (records: Records, project: Project, guests?: User[]) =>
  project.collaborator_ids ??
  (guests ?? guestsOf(records, project)).flatMap(({_id, system_user_type}) =>
    system_user_type === 'client' ? [] : _id,
  );

/** Whom the business serves in a file's project, whatever they are elsewhere. */
export function servedClientsOf(records: Records, file: Placed) {
  const project = projectOf(records, file);
  const guests = guestsOf(records, project);
  const collaborators = project ? collaboratorsOf(records, project, guests) : [];
  return guests.filter(({_id}) => !collaborators.includes(_id));
}

export const firstClientOf = (records: Records, file: Placed) => servedClientsOf(records, file)[0];

type Named = {
  records: Records;
  file: Pick<SmartFile, 'workspace_id' | 'recurring_payments'>;
  revision: Revision;
};

const signersOf = ({blocks}: Revision) =>
  blocks.flatMap(({signatures = []}) => signatures.map(({signee_id}) => signee_id));

const allPaymentsOf = ({file, revision}: Named) => [...paymentsOf(revision), ...file.recurring_payments];

/**
 * Who acts on a file: the clients of its project, and collaborators who sign, are billed or have begun to pay. Those who
 * are clients elsewhere get files to read and to answer, too.
 */
function askedIn({records, file, revision}: Named) {
  const served = servedClientsOf(records, file).map(({_id}) => _id);
  const named = [...served, ...signersOf(revision), invoiceIn(revision).header?.content?.bill_to_id];
  const payers = allPaymentsOf({records, file, revision}).map(({payment_payer_name}) => payment_payer_name);
  return guestsOf(records, projectOf(records, file)).filter(
    ({_id, full_name, system_user_type}) =>
      named.includes(_id) || payers.includes(full_name) || system_user_type === 'client',
  );
}

/** Who may act on a file as clients see it. */
export const clientsOf = (records: Records, file: SmartFile) =>
  askedIn({records, file, revision: revisionOf(file, true)});

/**
 * The client whom a file names. Where the business serves nobody else, that is the collaborator who signs its contract, or
 * who has begun to pay.
 */
export function clientNamedIn(named: Named) {
  const signers = signersOf(named.revision);
  const isPaidAtAll = allPaymentsOf(named).some(({is_paid}) => is_paid);
  return (
    firstClientOf(named.records, named.file) ?? askedIn(named).find(({_id}) => isPaidAtAll || signers.includes(_id))
  );
}

/** Whom a file's invoice names, else the file's client. */
export const billedTo = (named: Named) =>
  named.records.get(users, invoiceIn(named.revision).header?.content?.bill_to_id as string | undefined) ??
  clientNamedIn(named);

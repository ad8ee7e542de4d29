import {plainText} from '../storage/plainText';
import type {Records} from '../storage/Records';
import {billedIdIn} from './invoices';
import {type Project, projects} from './projects';
import {paymentsOf, type Revision, revisionOf, type Signature, type SmartFile} from './smartFiles';
import {type User, users} from './users';

type Placed = Pick<SmartFile, 'workspace_id'>;

/** The members of a project who do not work for its business, as they joined it. */
export const guestsOf = (records: Records, {member_ids, company_id}: Project) =>
  records.several(users, member_ids).filter(({company_ids}) => !company_ids.includes(company_id));

const isClient = ({system_user_type}: User) => system_user_type === 'client';

/** Who works on a project for a business of their own. Older projects do not name them. */
export const collaboratorsOf = (records: Records, project: Project, guests?: User[]) =>
  project.collaborator_ids ??
  (guests ?? guestsOf(records, project)).filter(user => !isClient(user)).map(({_id}) => _id);

/** The guests of a file's project, and whom of them the business serves. */
function peopleOf(records: Records, {workspace_id}: Placed) {
  const project = records.get(projects, workspace_id ?? undefined);
  if (!project) return {guests: [], served: [], collaborators: []};
  const guests = guestsOf(records, project);
  const collaborators = collaboratorsOf(records, project, guests);
  return {guests, served: guests.filter(({_id}) => !collaborators.includes(_id)), collaborators};
}

/** Whom the business serves in a file's project, whatever they are elsewhere. */
export const servedClientsOf = (records: Records, file: Placed) => peopleOf(records, file).served;

export const firstClientOf = (records: Records, file: Placed) => servedClientsOf(records, file)[0];

/** The member has sent them away: nothing of the project reaches them any more. */
export const wasRemoved = (records: Records, {workspace_id}: Placed, person: User | undefined) =>
  !!person && !!records.get(projects, workspace_id ?? undefined)?.deleted_member_ids?.includes(person._id);

/** Whoever joined with the same name, as with an address that was mistyped. */
export const namesakeOf = ({full_name}: User, people: User[]) =>
  people.find(person => plainText(person.full_name) === plainText(full_name));

/**
 * Who takes over from somebody who has left: a namesake, else the only one of these clients. Which of several it is, the
 * member alone knows.
 */
export const successorOf = (left: User, clients: User[]) =>
  namesakeOf(left, clients) ?? (clients.length === 1 ? clients[0] : undefined);

type Named = {
  records: Records;
  file: Pick<SmartFile, 'workspace_id' | 'recurring_payments'>;
  revision: Revision;
};

const signaturesIn = ({blocks}: Revision) => blocks.flatMap(({signatures = []}) => signatures);

const signersOf = (revision: Revision) => signaturesIn(revision).map(({signee_id}) => signee_id);

const allPaymentsOf = ({file, revision}: Named) => [...paymentsOf(revision), ...file.recurring_payments];

/**
 * Who acts on a file: the clients of its project, and collaborators who sign, are billed or have begun to pay. Those who
 * are clients elsewhere get files to read and to answer, too.
 */
function askedIn({records, file, revision}: Named) {
  const {guests, served} = peopleOf(records, file);
  const named = [...signersOf(revision), billedIdIn(revision)];
  const payers = allPaymentsOf({records, file, revision}).map(({payment_payer_name}) => payment_payer_name);
  return guests.filter(
    guest => served.includes(guest) || isClient(guest) || named.includes(guest._id) || payers.includes(guest.full_name),
  );
}

/** Who may act on a file as clients see it. */
export const clientsOf = (records: Records, file: SmartFile) =>
  askedIn({records, file, revision: revisionOf(file, true)});

/**
 * The client whom a file names: who signs it, also once they have left, else the project's first one. Where the business
 * serves nobody else, that is the collaborator who signs its contract, or who has begun to pay.
 */
export function clientNamedIn(named: Named) {
  const {records, file, revision} = named;
  const {served, collaborators} = peopleOf(records, file);
  const signers = signersOf(revision);
  const isPaidAtAll = allPaymentsOf(named).some(({is_paid}) => is_paid);
  const isServed = (id: string) => served.some(({_id}) => _id === id);
  const hasLeft = ({is_client, signee_id}: Signature) =>
    is_client && !collaborators.includes(signee_id) && wasRemoved(records, file, records.get(users, signee_id));
  return (
    records.get(users, signers.find(isServed) ?? signaturesIn(revision).find(hasLeft)?.signee_id) ??
    served[0] ??
    askedIn(named).find(({_id}) => isPaidAtAll || signers.includes(_id))
  );
}

/** Whom a file's invoice names, else the file's client. */
export const billedTo = (named: Named) => named.records.get(users, billedIdIn(named.revision)) ?? clientNamedIn(named);

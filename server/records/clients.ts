import {plainText} from '../storage/plainText';
import type {Records} from '../storage/Records';
import {billedIdIn} from './invoices';
import {type Project, projects} from './projects';
import {paymentsOf, type Revision, revisionOf, type Signature, type SmartFile} from './smartFiles';
import {type User, users} from './users';

type Placed = Pick<SmartFile, 'workspace_id'>;

/** The members of a project who don't work for its business, in the order in which they joined. */
export const guestsOf = (records: Records, {member_ids, company_id}: Project) =>
  records.several(users, member_ids).filter(({company_ids}) => !company_ids.includes(company_id));

const isClient = ({system_user_type}: User) => system_user_type === 'client';

/** Guests who work for their own business. Older projects don't store them, so there the user's type decides. */
export const collaboratorsOf = (records: Records, project: Project, guests?: User[]) =>
  project.collaborator_ids ??
  (guests ?? guestsOf(records, project)).filter(user => !isClient(user)).map(({_id}) => _id);

function peopleOf(records: Records, {workspace_id}: Placed) {
  const project = records.get(projects, workspace_id ?? undefined);
  if (!project) return {guests: [], served: [], collaborators: []};
  const guests = guestsOf(records, project);
  const collaborators = collaboratorsOf(records, project, guests);
  return {guests, served: guests.filter(({_id}) => !collaborators.includes(_id)), collaborators};
}

/** The clients in a file's project, even if they are members of a business themselves. */
export const servedClientsOf = (records: Records, file: Placed) => peopleOf(records, file).served;

export const firstClientOf = (records: Records, file: Placed) => servedClientsOf(records, file)[0];

export const wasRemoved = (records: Records, {workspace_id}: Placed, person: User | undefined) =>
  !!person && !!records.get(projects, workspace_id ?? undefined)?.deleted_member_ids?.includes(person._id);

/** Someone with the same name, such as a client who was added again because the email address had a typo. */
export const namesakeOf = ({full_name}: User, people: User[]) =>
  people.find(person => plainText(person.full_name) === plainText(full_name));

/** Someone with the same name, or the only one of these clients. If there are several, only the member knows. */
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
 * The people who can act on a file: the clients of its project, and collaborators who sign it, are billed or have begun
 * to pay. Collaborators who are clients of another business are included, as they also get files to read and questions
 * to answer.
 */
function askedIn({records, file, revision}: Named) {
  const {guests, served} = peopleOf(records, file);
  const named = [...signersOf(revision), billedIdIn(revision)];
  const payers = allPaymentsOf({records, file, revision}).map(({payment_payer_name}) => payment_payer_name);
  return guests.filter(
    guest => served.includes(guest) || isClient(guest) || named.includes(guest._id) || payers.includes(guest.full_name),
  );
}

export const clientsOf = (records: Records, file: SmartFile) =>
  askedIn({records, file, revision: revisionOf(file, true)});

/**
 * The client of a file: the one who signs it, even if they were removed since, or else the project's first client. If
 * the project has no clients, it is the collaborator who signs the contract or has begun to pay.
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

export const billedTo = (named: Named) => named.records.get(users, billedIdIn(named.revision)) ?? clientNamedIn(named);

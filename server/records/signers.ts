/*
 * Decides which people stand in the signature places of a contract. `assignSigners` sets up the
 * places for clients and for a member, and `assignClients` fills those that are free from the
 * project's present clients. Both hand their choice to `reassign`, which changes the given blocks
 * in place, so the caller has to store them.
 */
import type {Records} from '../storage/Records';
import {servedClientsOf, successorOf, wasRemoved} from './clients';
import {projects} from './projects';
import type {Block, Revision, Signature, SmartFile} from './smartFiles';
import {type User, users} from './users';

type Person = Pick<User, '_id' | 'full_name'>;

/** A placeholder for a signer who isn't known yet. */
const nobody = (index: number): Person => ({_id: index ? `client ${index}` : 'client', full_name: 'Client'});

/**
 * Looks through the signatures of all blocks, so one signed contract is enough even if another is
 * still open.
 */
export const isSignedByClient = ({blocks}: Revision) =>
  blocks.some(({signatures = []}) => signatures.some(({is_client, signed_on}) => is_client && signed_on));

function reassign(blocks: Block[], {children}: Block, signatures: Signature[], people: Person[]) {
  // Limited to this contract's own children, so the places of another contract in the file stay as
  // they are.
  const places = blocks.filter(({type, block_id}) => type === 'signature_block' && children.includes(block_id));
  // All seats are found before any id changes. If A and B swapped places and the lookup ran inside
  // the loop, B's signature would find the seat that had just been given to B.
  const seats = signatures.map(({signee_id}) => places.find(({content}) => content?.signee_id === signee_id));
  for (const [index, {_id, full_name}] of people.entries()) {
    const isOther = signatures[index].signee_id !== _id;
    // `was_signed` belongs to the former person, so it is cleared when the place goes to somebody
    // else.
    Object.assign(signatures[index], {signee_id: _id, full_name, ...(isOther && {was_signed: undefined})});
    const seat = seats[index];
    if (seat) seat.content = {...seat.content, signee_id: _id};
  }
}

/** A client who was removed without signing stays the signer until another client replaces them. */
export function assignClients(
  records: Records,
  file: Pick<SmartFile, 'workspace_id'>,
  blocks: Block[],
  contract: Block,
) {
  const {member_ids = []} = records.get(projects, file.workspace_id ?? undefined) ?? {};
  const {signatures = []} = contract;
  // A place is free if its client hasn't signed and isn't a member of the project, which is also
  // true of a placeholder.
  const free = signatures.filter(one => one.is_client && !one.signed_on && !member_ids.includes(one.signee_id));
  const signers = signatures.map(({signee_id}) => signee_id);
  // Clients who already have a place in this contract are left out, so nobody gets a second one.
  let clients = servedClientsOf(records, file).filter(({_id}) => !signers.includes(_id));
  const people = free.map(({signee_id}, index) => {
    const named = records.get(users, signee_id);
    const left = wasRemoved(records, file, named) ? named : undefined;
    // A removed client is followed by whomever `successorOf` accepts, but a placeholder takes the
    // next client in the list.
    const next = left ? successorOf(left, clients) : clients[0];
    // Each client fills one place at most.
    clients = clients.filter(client => client !== next);
    return next ?? left ?? nobody(index);
  });
  reassign(blocks, contract, free, people);
}

export function assignSigners(
  records: Records,
  file: Pick<SmartFile, 'workspace_id'>,
  blocks: Block[],
  contract: Block,
  member: User,
) {
  const {signatures = []} = contract;
  const clients = signatures.filter(({is_client}) => is_client);
  // Placeholders replace the former clients first, so that `assignClients` chooses afresh.
  const strangers = clients.map((_, index) => nobody(index));
  reassign(blocks, contract, clients, strangers);
  assignClients(records, file, blocks, contract);
  // The member keeps a place they already have. Otherwise they take the first one that isn't a
  // client's, and without such a place nothing changes.
  const own =
    signatures.find(({signee_id}) => signee_id === member._id) ?? signatures.find(({is_client}) => !is_client);
  if (own) reassign(blocks, contract, [own], [member]);
}

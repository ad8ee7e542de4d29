import type {Records} from '../storage/Records';
import {servedClientsOf} from './clients';
import {projects} from './projects';
import type {Block, Revision, Signature, SmartFile} from './smartFiles';
import type {User} from './users';

type Person = Pick<User, '_id' | 'full_name'>;

/** Signs until somebody is named. */
const nobody = (index: number): Person => ({_id: index ? `client ${index}` : 'client', full_name: 'Client'});

export const isSignedByClient = ({blocks}: Revision) =>
  blocks.some(({signatures = []}) => signatures.some(({is_client, signed_on}) => is_client && signed_on));

/** Nobody has been named yet, or whoever was has left the project without signing. */
function isVacantIn(records: Records, {workspace_id}: Pick<SmartFile, 'workspace_id'>) {
  const {member_ids = []} = records.get(projects, workspace_id ?? undefined) ?? {};
  return ({is_client, signed_on, signee_id}: Signature) => is_client && !signed_on && !member_ids.includes(signee_id);
}

/** Gives signatures of a contract to other people, and their places on the page as well. */
function reassign(blocks: Block[], {children}: Block, signatures: Signature[], people: Person[]) {
  const places = blocks.filter(({type, block_id}) => type === 'signature_block' && children.includes(block_id));
  const seats = signatures.map(({signee_id}) => places.find(({content}) => content?.signee_id === signee_id));
  for (const [index, {_id, full_name}] of people.entries()) {
    Object.assign(signatures[index], {signee_id: _id, full_name, was_signed: undefined});
    const seat = seats[index];
    if (seat) seat.content = {...seat.content, signee_id: _id};
  }
}

/** The clients of a file's project sign in their order, wherever a client's signature is free. */
export function seatClients(
  records: Records,
  file: Pick<SmartFile, 'workspace_id'>,
  blocks: Block[],
  contract: Block,
  isFree = isVacantIn(records, file),
) {
  const {signatures = []} = contract;
  const free = signatures.filter(isFree);
  const busy = signatures.filter(signature => !isFree(signature)).map(({signee_id}) => signee_id);
  const clients = servedClientsOf(records, file).filter(({_id}) => !busy.includes(_id));
  const people = free.map((_, index) => clients[index] ?? nobody(index));
  reassign(blocks, contract, free, people);
}

/** A contract that was made for others is signed by the clients of this project and by the member who takes it over. */
export function seatSigners(
  records: Records,
  file: Pick<SmartFile, 'workspace_id'>,
  blocks: Block[],
  contract: Block,
  member: User,
) {
  seatClients(records, file, blocks, contract, ({is_client}) => is_client);
  const {signatures = []} = contract;
  if (signatures.some(({signee_id}) => signee_id === member._id)) return;
  const first = signatures.find(({is_client}) => !is_client);
  if (first) reassign(blocks, contract, [first], [member]);
}

/*
 * Puts a visitor's typed signature on a contract in the file that they have open, then tells the
 * member how far the contract is. The checks run first, and signEverywhere stores the signature
 * before the remaining signers are counted, so the notice describes the state afterwards.
 */
import {conflict} from '../../http/HttpError';
import {isMissing} from '../../records/progress';
import {users} from '../../records/users';
import {checkLength} from '../checkLength';
import {checkReading, signEverywhere} from '../editing/signing';
import type {ClientActionContext} from './ClientActionContext';

const MAX_NAME_LENGTH = 100;

/** Clients can only sign for themselves. */
export function sign({records, file, seen, visitor, input, everywhere, notifyMember}: ClientActionContext) {
  const shown = {records, file, revision: seen};
  const value = checkLength(input.text('signature'), 'Your signature', MAX_NAME_LENGTH);
  const contract = seen.blocks.find(({block_id}) => block_id === input.text('block_id'));
  const own = contract?.signatures?.find(({signee_id}) => signee_id === visitor._id);
  if (!contract || !own) throw conflict('You’re not a signer on this contract.');
  if (own.signed_on) throw conflict('You’ve already signed this contract.');
  checkReading(shown, contract, input);

  const {_id: signee_id, full_name} = visitor;
  const signed = {signee_id, full_name, signed_on: new Date().toISOString(), value, value_type: 'typed' as const};
  signEverywhere({shown, everywhere}, contract, signed, input.record('fields'));

  // The visitor's own entry is left out, so the count doesn't depend on whether this copy of the
  // contract already holds the new signature.
  const others = contract.signatures?.filter(({signee_id}) => signee_id !== visitor._id) ?? [];
  const open = others.filter(isMissing);
  const clients = open.filter(({is_client}) => is_client).length;
  const members = records.several(
    users,
    open.filter(({is_client}) => !is_client).map(({signee_id}) => signee_id),
  );
  const missing_member_sign_data = members.map(({_id, full_name}) => ({_id, full_name}));
  // Clients go first. With two clients and one member still open, the notice says 2 and leaves the
  // member out. The member is asked to countersign once no client is left.
  if (clients) notifyMember('flow_signature_collected', {client_signatures_left_count: clients});
  else if (members.length) notifyMember('flow_countersign_ready', {missing_member_sign_data});
  else notifyMember('flow_contract_complete');
}

import type {Block, Signature} from '../records/smartFiles';

export const hasClientSigned = ({signatures = []}: Pick<Block, 'signatures'>) =>
  signatures.some(({is_client, signed_on}) => is_client && signed_on);

/**
 * Whether clients can change the text of a contract's field. Once the member has signed, they can only fill in empty
 * fields. Once a client has signed, no field can be changed.
 */
export function isOpenToClients(signatures: Signature[] = [], standing = '') {
  const isUnsigned = signatures.every(({signed_on}) => !signed_on);
  return isUnsigned || (!standing && !hasClientSigned({signatures}));
}

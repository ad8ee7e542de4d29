import type {Block, Signature} from '../records/smartFiles';

export const hasClientSigned = ({signatures = []}: Pick<Block, 'signatures'>) =>
  signatures.some(({is_client, signed_on}) => is_client && signed_on);

/**
 * Whether clients can change what stands in a field of a contract: until one of them has signed, and once the member has,
 * only where nothing stands yet.
 */
export function isOpenToClients(signatures: Signature[] = [], standing = '') {
  const isUnsigned = signatures.every(({signed_on}) => !signed_on);
  return isUnsigned || (!standing && !hasClientSigned({signatures}));
}

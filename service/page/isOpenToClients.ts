import type {Signature} from '../records/smartFiles';

/**
 * Whether clients can change what stands in a field of a contract: until one of them has signed, and once the member has,
 * only where nothing stands yet.
 */
export function isOpenToClients(signatures: Signature[] = [], standing = '') {
  const signed = signatures.filter(({signed_on}) => signed_on);
  return !signed.length || (!standing && !signed.some(({is_client}) => is_client));
}

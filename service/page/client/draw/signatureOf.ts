import type {Block} from '../../../records/smartFiles';
import type {View} from '../../protocol';

/** The signature that belongs in this place of a contract. */
export function signatureOf({blocks}: View, {block_id, content}: Block) {
  const contract = blocks.find(({children}) => children.includes(block_id));
  return contract?.signatures?.find(({signee_id}) => signee_id === content?.signee_id);
}

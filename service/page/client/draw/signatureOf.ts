import type {Block, Signature} from '../../../records/smartFiles';
import type {View} from '../../protocol';
import {element} from './element';

/** The signature that belongs in this place of a contract. */
export function signatureOf({blocks}: View, {block_id, content}: Block) {
  const contract = blocks.find(({children}) => children.includes(block_id));
  return contract?.signatures?.find(({signee_id}) => signee_id === content?.signee_id);
}

/** A name as it was typed or drawn; nothing before it was. */
export function signed({signed_on, value, value_type, full_name}: Signature) {
  if (!signed_on) return undefined;
  if (value_type === 'drawn' && value) return element('img', {className: 'signature', src: value, alt: full_name});
  return element('span', {className: 'signature'}, value || full_name);
}

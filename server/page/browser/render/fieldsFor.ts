/*
 * Lists the fields of a contract text with the value and placeholder to show, and whether the
 * visitor may fill them in. Typed entries from the form replace stored values only in open fields.
 */
import type {Block} from '../../../records/smartFiles';
import {isOpenToClients} from '../../contractSignatures';
import type {View} from '../../protocol';
import {placeholderForClients} from '../../unnamedField';
import type {Form} from './RenderContext';

type Field = {value: string; placeholder: string; fill_type: string};

export function fieldsFor({blocks, reports}: View, text: Block, form?: Pick<Form, 'entries' | 'visitorId'>) {
  // A text outside of a contract has no signatures, hence no signer, and all of its fields stay
  // closed.
  const signatures = blocks.find(({children}) => children.includes(text.block_id))?.signatures ?? [];
  const isSigner = signatures.some(({signee_id}) => signee_id === form?.visitorId);
  const fields = reports[text.block_id].fieldValues as Record<string, Field>;
  return Object.entries(fields).map(([id, field]) => {
    const isOpen = isSigner && field.fill_type !== 'vendor_required' && isOpenToClients(signatures, field.value);
    // Typed text doesn't count if the field was closed after the client typed it.
    const typed = isOpen ? form?.entries[id] : undefined;
    const placeholder = form ? placeholderForClients(field.placeholder) : field.placeholder;
    // With `??`, a field that the client has emptied stays empty instead of returning to the
    // stored value.
    return {...field, placeholder, id, isOpen, value: String(typed ?? field.value)};
  });
}

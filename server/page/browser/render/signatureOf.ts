/*
 * Finds the signature that belongs to a place in a contract and draws it.
 */
import type {Block, Signature} from '../../../records/smartFiles';
import type {View} from '../../protocol';
import {element} from './element';

/**
 * Looks for the direct parent, the block that has this one among its children.
 */
export const contractOf = ({blocks}: View, {block_id}: Block) =>
  blocks.find(({children}) => children.includes(block_id));

/**
 * The signature is kept in the contract. The place only names its signee, and the two are matched
 * by that id.
 */
export const signatureOf = (view: View, place: Block) =>
  contractOf(view, place)?.signatures?.find(({signee_id}) => signee_id === place.content?.signee_id);

/** The day in the browser's time zone. */
export const onDay = (instant: string) =>
  new Date(instant).toLocaleDateString('en-US', {month: 'short', day: 'numeric', year: 'numeric'});

/**
 * Nothing is returned until it is signed. The value of a drawn signature is the source of an
 * image; otherwise it is text, with the full name in its place if it is empty.
 */
export function signed({signed_on, value, value_type, full_name}: Signature) {
  if (!signed_on) return undefined;
  if (value_type === 'drawn' && value) return element('img', {className: 'signature', src: value, alt: full_name});
  return element('span', {className: 'signature'}, value || full_name);
}

import {invoiceIn} from '../../records/invoices';
import type {Payment} from '../../records/payments';
import type {Block, Revision} from '../../records/smartFiles';
import {isBound} from '../reports/bound';
import {blockIn, parentOf, topBlocksOf, withInner} from './blockTree';

const idOf = ({block_id}: Block) => block_id;

/** The index after the nearest earlier block that still exists. */
function placeAmong(ids: string[], before: string[], id: string) {
  const earlier = before.slice(0, Math.max(0, before.indexOf(id)));
  return ids.indexOf(earlier.findLast(one => ids.includes(one)) ?? '') + 1;
}

/** A payment schedule that was created again replaces the old one. */
function homeOf(into: Revision, parent: Block | undefined) {
  const isSchedule = parent?.type === 'payment_schedule_block';
  return blockIn(into, parent?.block_id) ?? into.blocks.find(({type}) => isSchedule && type === parent.type);
}

/** If the block around this piece was deleted, too, that whole block comes back. */
function wholeOf(from: Revision, into: Revision, piece: Block): Block {
  const parent = parentOf(from, piece);
  const isHomeless = parent && parent.type !== 'column_block' && !homeOf(into, parent);
  return isHomeless ? wholeOf(from, into, parent) : piece;
}

function putBack(from: Revision, into: Revision, piece: Block) {
  const block = wholeOf(from, into, piece);
  const parent = parentOf(from, block);
  const home = homeOf(into, parent);
  const page_id = home?.page_id ?? block.page_id;
  const page = from.pages.find(one => one.page_id === page_id);
  if (page && !into.pages.some(one => one.page_id === page_id)) into.pages.push(structuredClone(page));

  const blocks = withInner(from, block).map(one => ({...structuredClone(one), page_id}));
  const connected = blocks.map(({connected_variable_id}) => connected_variable_id);
  const variables = from.variables.filter(({variable_id}) => connected.includes(variable_id));
  into.variables = [...into.variables, ...structuredClone(variables)];
  if (parent && home) {
    const at = placeAmong(home.children, parent.children, block.block_id);
    home.children = home.children.toSpliced(at, 0, block.block_id);
    into.blocks = [...into.blocks, ...blocks];
  } else {
    const at = placeAmong(into.blocks.map(idOf), topBlocksOf(from, page_id).map(idOf), block.block_id);
    into.blocks = into.blocks.toSpliced(at, 0, ...blocks);
  }
}

/**
 * Restores signed or paid blocks that were deleted from a revision. An invoice comes back with its pay block.
 * `recurring` are the payments of a recurring invoice, which the file stores outside of its blocks. Returns false if
 * nothing was missing.
 */
export function bringBack(from: Revision, into: Revision, recurring: Payment[] = []) {
  const missing = from.blocks.filter(block => !blockIn(into, block.block_id) && isBound(from, [block], recurring));
  for (const block of missing) {
    // The block may have come back together with another one.
    if (!blockIn(into, block.block_id)) putBack(from, into, block);
    const [old, now] = [invoiceIn(from), invoiceIn(into)];
    if (!now.schedule) continue;
    if (old.services && !now.services) putBack(from, into, old.services);
    if (old.charge && !now.charge) putBack(from, into, old.charge);
  }
  return missing.length > 0;
}

const unsigned = (block: Block): Block =>
  block.signatures
    ? {...block, signatures: block.signatures.map(signature => ({...signature, signed_on: null}))}
    : block;

/**
 * Restores only paid blocks. Signatures of clients are restored as soon as they sign. A signature that exists only in a
 * draft is the member's own, and disappears with the draft.
 */
export const bringBackPaid = (from: Revision, into: Revision, recurring?: Payment[]) =>
  bringBack({...from, blocks: from.blocks.map(unsigned)}, into, recurring);

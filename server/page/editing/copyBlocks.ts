/*
 * Copies a block and everything inside it to a page of the same or another revision. The copies
 * get new ids, and each connected variable is copied along with its question, so that answers in
 * the copy don't touch the original.
 */
import {blankBlock, blankVariable} from '../../records/newSmartFile';
import type {Block, Revision} from '../../records/smartFiles';
import {newId} from '../../storage/ids';
import {withInner} from './blockTree';

/** Leaves out what clients have done with the block. Returns the copy. */
export function copyBlocks(from: Revision, block: Block, to: Revision, page_id: string): Block {
  const inner = withInner(from, block);
  // All new ids are made first, because a parent needs those of its children before they are
  // copied.
  const names = new Map(inner.map(({block_id}) => [block_id, `block-${newId()}`]));
  const copies = inner.map((one): Block => {
    const copy = structuredClone(blankBlock(one));
    const variable = from.variables.find(({variable_id}) => variable_id === one.connected_variable_id);
    const question = from.questions.find(
      ({connected_variable_id}) => connected_variable_id === one.connected_variable_id,
    );
    const connected_variable_id = variable && `variable-${newId()}`;
    if (variable && connected_variable_id) {
      to.variables.push({...structuredClone(blankVariable(variable)), variable_id: connected_variable_id});
      if (question) to.questions.push({...question, connected_variable_id});
    }
    return {
      ...copy,
      block_id: names.get(one.block_id) as string,
      page_id,
      children: one.children.flatMap(id => names.get(id) ?? []),
      ...(connected_variable_id && {connected_variable_id}),
    };
  });
  to.blocks.push(...copies);
  // Relies on the outer block being the first in the list of inner ones.
  return copies[0];
}

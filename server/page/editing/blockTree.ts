/*
 * A revision keeps its blocks in one flat array, and nesting exists only as ids in `children`, so
 * these helpers find parents and inner blocks by searching that array. New trees are built
 * detached from the revision, and the caller links and adds them. Removal edits the revision in
 * place.
 */
import type {Block, Revision} from '../../records/smartFiles';
import {newId} from '../../storage/ids';

export const blockIn = ({blocks}: Revision, id: string | null | undefined) =>
  blocks.find(({block_id}) => block_id === id);

export const parentOf = ({blocks}: Revision, {block_id}: Block) =>
  blocks.find(({children}) => children.includes(block_id));

/** The blocks of a page that aren't inside another block, in order. */
export const topBlocksOf = (revision: Revision, page_id: string) => {
  const inner = new Set(revision.blocks.flatMap(({children}) => children));
  return revision.blocks.filter(block => block.page_id === page_id && !inner.has(block.block_id));
};

/** The block itself comes first. */
export const withInner = (revision: Revision, block: Block): Block[] => [
  block,
  ...block.children.flatMap(id => {
    // An id in `children` that has no block in the revision is skipped, so the result holds only
    // blocks that were found.
    const child = blockIn(revision, id);
    return child ? withInner(revision, child) : [];
  }),
];

export type BlockDraft = Pick<Block, 'type'> &
  Partial<Omit<Block, 'block_id' | 'page_id' | 'children'>> & {
    children?: BlockDraft[];
  };

/** The block itself comes first. All blocks have new ids, and still have to be added to the revision. */
export function makeBlocks({children = [], ...piece}: BlockDraft, page_id: string): Block[] {
  // Children are built first because the parent lists their new ids. The first entry of each inner
  // list is the child itself.
  const inner = children.map(child => makeBlocks(child, page_id));
  const block: Block = {
    ...piece,
    block_id: `block-${newId()}`,
    page_id,
    children: inner.map(([{block_id}]) => block_id),
  };
  return [block, ...inner.flat()];
}

export function removeBlock(revision: Revision, block: Block) {
  // The inner blocks must be collected while the revision still holds them, because they are
  // looked up there by id.
  const gone = new Set(withInner(revision, block));
  const parent = parentOf(revision, block);
  if (parent) parent.children = parent.children.filter(id => id !== block.block_id);
  revision.blocks = revision.blocks.filter(one => !gone.has(one));
  const variables = new Set([...gone].map(({connected_variable_id}) => connected_variable_id));
  revision.variables = revision.variables.filter(({variable_id}) => !variables.has(variable_id));
  revision.questions = revision.questions.filter(({connected_variable_id}) => !variables.has(connected_variable_id));
}

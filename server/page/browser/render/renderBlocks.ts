/*
 * Turns the blocks of a view into elements. `renderPageBlocks` finds the outermost blocks of a
 * page, `renderBlocks` resolves their ids, and `renderBlock` draws each one and adds what all
 * blocks share: classes, key, selection and fault. Blocks without a renderer of their own go
 * through `inner`, which calls `renderBlocks` again for their children.
 */
import type {Block} from '../../../records/smartFiles';
import {contractRenderers} from './contract';
import {element} from './element';
import {renderForm} from './forms';
import {image} from './image';
import {invoiceRenderers} from './invoice';
import {layout} from './layout';
import {plainRenderers} from './plain';
import type {BlockRenderer, RenderContext} from './RenderContext';
import {services} from './services';

/** All other types only render the blocks inside them. */
const renderers: Record<string, BlockRenderer> = {
  ...plainRenderers,
  image_block: image,
  container_block: layout,
  services_selection_block: services,
  ...contractRenderers,
  ...invoiceRenderers,
};

const inner: BlockRenderer = (block, context) => element('div', {}, ...renderBlocks(block.children, context));

/** A payment schedule shows its error at once, other blocks only after the member has tried to publish the file. */
const faultOf = ({type, block_id}: Block, {view, faults}: RenderContext) =>
  (type === 'payment_schedule_block' ? view.faults : faults)?.[block_id];

/** A tap finds the block by its "data-key". */
function renderBlock(block: Block, context: RenderContext) {
  // A form comes first if `renderForm` returns one for this block. Otherwise the type decides, and
  // unknown types just show their children.
  const drawn = renderForm(block, context) ?? (renderers[block.type] ?? inner)(block, context);
  drawn.classList.add('block', block.type);
  drawn.classList.toggle('selected', block.block_id === context.selectedId);
  drawn.setAttribute('data-key', block.block_id);
  // Faults are only for members who edit, so they are left out in other modes.
  const fault = context.mode === 'edit' && faultOf(block, context);
  if (fault) drawn.prepend(element('p', {className: 'fault', role: 'alert'}, fault));
  return drawn;
}

export function renderBlocks(ids: string[], context: RenderContext) {
  // Blocks refer to their children by id. The order of `ids` is kept, and an id without a block in
  // the view is skipped.
  const byId = new Map(context.view.blocks.map(block => [block.block_id, block]));
  return ids.flatMap(id => {
    const block = byId.get(id);
    return block ? [renderBlock(block, context)] : [];
  });
}

export function renderPageBlocks(page_id: unknown, context: RenderContext) {
  const {blocks} = context.view;
  // Blocks inside others are left to their container, otherwise they would appear twice. If A
  // lists B as a child, only A is at the top.
  const innerIds = new Set(blocks.flatMap(({children}) => children));
  const top = blocks.filter(block => block.page_id === page_id && !innerIds.has(block.block_id));
  return renderBlocks(
    top.map(({block_id}) => block_id),
    context,
  );
}

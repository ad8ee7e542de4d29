import type {Block} from '../../../records/smartFiles';
import {contractDrawings} from './contract';
import type {Draw, Drawing} from './Drawing';
import {element} from './element';
import {drawForm} from './forms';
import {image} from './image';
import {invoiceDrawings} from './invoice';
import {layout} from './layout';
import {plainDrawings} from './plain';
import {services} from './services';

/** What each kind of block looks like. Kinds that are not named here draw what stands in them. */
const drawings: Record<string, Draw> = {
  ...plainDrawings,
  image_block: image,
  container_block: layout,
  services_selection_block: services,
  ...contractDrawings,
  ...invoiceDrawings,
};

const inner: Draw = (block, drawing) => element('div', {}, ...drawBlocks(block.children, drawing));

/** A schedule that does not add up says so at once. */
const faultOf = ({type, block_id}: Block, {view, faults}: Drawing) =>
  (type === 'payment_schedule_block' ? view.faults : faults)?.[block_id];

/** A block in its frame, by which a tap finds it. */
function drawBlock(block: Block, drawing: Drawing) {
  const drawn = drawForm(block, drawing) ?? (drawings[block.type] ?? inner)(block, drawing);
  drawn.classList.add('block', block.type);
  drawn.classList.toggle('selected', block.block_id === drawing.selectedId);
  drawn.setAttribute('data-key', block.block_id);
  const fault = drawing.mode === 'edit' && faultOf(block, drawing);
  if (fault) drawn.prepend(element('p', {className: 'fault', role: 'alert'}, fault));
  return drawn;
}

export function drawBlocks(ids: string[], drawing: Drawing) {
  const byId = new Map(drawing.view.blocks.map(block => [block.block_id, block]));
  return ids.flatMap(id => {
    const block = byId.get(id);
    return block ? [drawBlock(block, drawing)] : [];
  });
}

/** The blocks that stand on the page itself. */
export function drawPageBlocks(page_id: unknown, drawing: Drawing) {
  const {blocks} = drawing.view;
  const innerIds = new Set(blocks.flatMap(({children}) => children));
  const top = blocks.filter(block => block.page_id === page_id && !innerIds.has(block.block_id));
  return drawBlocks(
    top.map(({block_id}) => block_id),
    drawing,
  );
}

/*
 * These handlers carry out the editor's commands on blocks by changing the edit's revision in
 * place and returning the replies for the app. A block in a column is ordered by that column's
 * `children`, while a block at the top of a page is ordered by its position in `revision.blocks`,
 * so creating and moving treat the two cases separately. An id that matches nothing mostly leaves
 * the revision as it is. Some commands also change which page is open or what is selected, through
 * `edit.page_id` and `edit.selected`.
 */
import {conflict} from '../../http/HttpError';
import {invoiceIn} from '../../records/invoices';
import {actionBlockTypesOf} from '../../records/smartFileActions';
import type {Block, Revision} from '../../records/smartFiles';
import {isBoundAnywhere} from '../reports/bound';
import {rootIdOf} from '../reports/pageReport';
import {imageOfBlock, pictureReport} from '../reports/pictures';
import {blockIn, makeBlocks, parentOf, removeBlock, topBlocksOf, withInner} from './blockTree';
import {imageFromApp, mergeStyles} from './changes';
import {deleteSignature} from './contract';
import type {Edit, EditCommands, Reply} from './Edit';
import {deleteInvoicePart} from './invoice';
import {addPage, dropIfEmpty, invoiceBlocksOf, pageIn} from './pages';
import {column, columnsOf, payPiece, pieceMaker} from './pieces';
import {pageLoaded, selects, updated} from './replies';

/** The block that can be moved: this one or, if it is a fixed part of another block, that one. */
function movableAround(revision: Revision, block: Block): Block {
  // The climb stops at a column or at the top of the page. A block directly in a column therefore
  // moves alone, while a block nested in anything else takes its outermost such block along.
  const parent = parentOf(revision, block);
  return parent && parent.type !== 'column_block' ? movableAround(revision, parent) : block;
}

/** The place for a new block: at the end of a page, in the last column of a layout, or after another block. */
function placeFor({revision}: Edit, siblingId: string) {
  const sibling = blockIn(revision, siblingId);
  // An id that belongs to no block is compared with the root ids of the pages. A match gives
  // neither a column nor a block to stand behind, so the new block goes to the end.
  if (!sibling) return {page: revision.pages.find(page => rootIdOf(page) === siblingId)};
  const page = pageIn(revision, sibling.page_id);
  if (sibling.type === 'container_block') return {page, column: blockIn(revision, sibling.children.at(-1))};
  const behind = movableAround(revision, sibling);
  return {page, column: parentOf(revision, behind), behind};
}

/** If the page already asks something of the client, these blocks get a new page with this title. */
const PAGE_TITLES: Record<string, string> = {contract_block: 'Contract', invoice_container_block: 'Invoice'};

function create(edit: Edit, type: string): Reply[] {
  const {revision, input} = edit;
  const make = pieceMaker(type);
  let {page, column: inside, behind} = placeFor(edit, input.text('siblingId'));
  if (!make || !page) return [];

  // Only the blocks of the chosen page count here, so an action on another page doesn't cause a
  // new page.
  const isTaken = actionBlockTypesOf({
    ...revision,
    blocks: revision.blocks.filter(({page_id}) => page_id === page?.page_id),
  });
  if (Object.hasOwn(PAGE_TITLES, type) && isTaken.length) {
    page = addPage(revision, PAGE_TITLES[type], page);
    // The old position belongs to the page that was just left. Without this reset, the block would
    // be linked into a column there.
    [inside, behind] = [undefined, undefined];
  }
  const made = makeBlocks(make(edit), page.page_id);
  const [{block_id}] = made;
  // With children [a, b] and `behind` being a, the index is 0 + 1 = 1, between the two. Without
  // `behind`, `splice` cuts Infinity down to the length of the array and so appends.
  const at = behind
    ? (inside?.children ?? revision.blocks.map(block => block.block_id)).indexOf(behind.block_id) + 1
    : Infinity;
  // Only the outermost id is linked into the column, since the inner blocks are already linked to
  // their own parents. Their place in the flat array doesn't matter, so they are simply pushed.
  if (inside) {
    inside.children.splice(at, 0, block_id);
    revision.blocks.push(...made);
    return [pageLoaded];
  }
  revision.blocks.splice(at, 0, ...made);
  edit.page_id = page.page_id;
  return [pageLoaded, selects(block_id)];
}

/** A file has only one invoice, and clients pay it on the next page. */
function createInvoice(edit: Edit) {
  const {revision} = edit;
  const held = invoiceIn(revision).container;
  if (held) {
    edit.page_id = held.page_id;
    return [pageLoaded, selects(held.block_id)];
  }
  const replies = create(edit, 'invoice_container_block');
  // No replies means that nothing was created, so no payment page is added either. `create` has to
  // run first because it points `edit.page_id` at the page of a new top-level invoice, and the
  // payment page is based on that one.
  if (replies.length && !invoiceIn(revision).charge) {
    const page = addPage(revision, 'Payment', pageIn(revision, edit.page_id));
    revision.blocks.push(...makeBlocks(payPiece, page.page_id));
  }
  return replies;
}

const sizeOf = (block: Block) => pictureReport(imageOfBlock(block))?.resize_ratio;

/** Some layouts set the width of an image. It no longer applies once the member chooses a size, even the full width. */
function setPicture(block: Block, image: ReturnType<typeof imageFromApp>) {
  // The size is read before the content is replaced and again afterwards. Going from 0.5 to 1
  // removes the width, while 0.5 to 0.5, or an unknown size on either side, keeps it.
  const before = sizeOf(block);
  const {cloudinary_public_id, ...content} = block.content ?? {};
  block.content = {...content, image};
  const size = sizeOf(block);
  if (before && size && size !== before) delete block.styles?.width;
}

function update({revision, input}: Edit) {
  const sent = input.within('block');
  const block = blockIn(revision, sent.text('block_id'));
  if (!block) return updated;
  block.content ??= {};
  if (sent.has('styles')) {
    // The app sends back all styles that it knows, even a width that no longer applies.
    const {width, ...styles} = sent.record('styles');
    block.styles = mergeStyles(block.styles, styles);
  }
  if (sent.has('image') && block.type === 'image_block') setPicture(block, imageFromApp(sent.record('image')));
  if (sent.has('background_image') && block.type === 'container_block') {
    block.content.background_image = imageFromApp(sent.record('background_image'));
  }
  if (sent.has('signature') && sent.within('signature').has('required')) {
    // Whether a signature is required is stored in the contract's `signatures`, not in the
    // signature block, so the entry is found through the parent and the shared `signee_id`.
    const contract = parentOf(revision, block);
    const signature = contract?.signatures?.find(({signee_id}) => signee_id === block.content?.signee_id);
    if (signature) signature.required = sent.within('signature').flag('required');
  }
  return updated;
}

/** The contents of removed columns move to the last remaining one. */
function setColumns({revision, input}: Edit) {
  const layout = blockIn(revision, input.within('block').text('block_id'));
  // The number of columns is rounded and kept between 1 and 3, so 0 becomes 1, 2.6 becomes 3 and 7
  // becomes 3.
  const number = Math.min(3, Math.max(1, Math.round(input.number('number'))));
  if (layout?.type !== 'container_block') return updated;
  const columns = layout.children.flatMap(id => blockIn(revision, id) ?? []);
  const [kept, dropped] = [columns.slice(0, number), columns.slice(number)];
  // Going from columns [A, B, C] to one appends the children of B and C to A. Only the column
  // blocks themselves are filtered out below; `removeBlock` would delete their contents, too.
  kept.at(-1)?.children.push(...dropped.flatMap(({children}) => children));
  const added = Array.from({length: number - kept.length}, () => makeBlocks(column(), layout.page_id)[0]);
  layout.children = [...kept, ...added].map(({block_id}) => block_id);
  revision.blocks = [...revision.blocks.filter(block => !dropped.includes(block)), ...added];
  return updated;
}

function setLayout({revision, input, selected}: Edit) {
  const layout = blockIn(revision, selected?.block_id);
  const columns = columnsOf(input.text('layoutType'));
  if (layout?.type !== 'container_block' || !columns) return updated;
  // The loop is safe from skipping entries because `removeBlock` gives the layout a new `children`
  // array instead of changing the one being walked. The contents of the old columns are deleted
  // with them.
  for (const id of layout.children) {
    const old = blockIn(revision, id);
    if (old) removeBlock(revision, old);
  }
  const made = columns.map(piece => makeBlocks(piece, layout.page_id));
  layout.children = made.map(([{block_id}]) => block_id);
  layout.content = {...layout.content, layout_type: input.text('layoutType')};
  revision.blocks.push(...made.flat());
  return updated;
}

function move({revision, input}: Edit) {
  const named = blockIn(revision, input.text('blockId'));
  if (!named) return updated;
  const block = movableAround(revision, named);
  const column = parentOf(revision, block);
  const ids = column?.children ?? topBlocksOf(revision, block.page_id).map(({block_id}) => block_id);
  const from = ids.indexOf(block.block_id);
  const isUp = input.text('direction') === 'top';
  const step = input.flag('isToFirstLast') ? ids.length : 1;
  // With four blocks and `from` at 2, one step up gives 1. A jump to the first or last place moves
  // by the full length, to -2 or 6, which is then limited to 0 or 3.
  const to = Math.min(ids.length - 1, Math.max(0, from + (isUp ? -step : step)));
  // The block is taken out before it is inserted, so `to` is its final index: moving a in [a, b,
  // c] to 1 gives [b, a, c].
  const moved = ids.toSpliced(from, 1).toSpliced(to, 0, block.block_id);
  if (column) column.children = moved;
  else {
    const top = moved.flatMap(id => blockIn(revision, id) ?? []);
    // The page's top blocks go to the end of the array together in their new order. Blocks of
    // other pages keep their order among themselves.
    revision.blocks = [...revision.blocks.filter(one => !top.includes(one)), ...top];
  }
  return updated;
}

/**
 * Deleting a block of one of these types deletes the blocks of the whole invoice.
 */
const INVOICE = ['invoice_container_block', 'recurring_schedule_block', 'charge_container_block'];

function remove(edit: Edit) {
  const {revision, input, selected} = edit;
  const id = input.text('blockId');
  const block = blockIn(revision, id);
  if (deleteInvoicePart(edit, id) || deleteSignature(edit, id) || !block) return updated;
  const gone = INVOICE.includes(block.type) ? invoiceBlocksOf(revision) : [block];
  // Everything is checked before the first removal, so a refusal doesn't leave an invoice half
  // deleted.
  if (gone.some(one => isBoundAnywhere(edit, withInner(revision, one))))
    throw conflict('This has been signed or paid, so it can’t be deleted.');
  for (const one of gone) removeBlock(revision, one);
  if (!blockIn(revision, selected?.block_id)) edit.selected = null;
  const payBlock = gone.find(({type}) => type === 'charge_container_block');
  const isPageGone = payBlock && dropIfEmpty(revision, payBlock.page_id);
  // The page needs to be loaded again only if the open page was the one dropped with its pay
  // block. The editor then goes to the page of the first deleted block, whose object still holds
  // its `page_id`.
  if (!isPageGone || edit.page_id !== payBlock.page_id) return updated;
  edit.page_id = gone[0].page_id;
  return [pageLoaded, updated];
}

export const blockCommands: EditCommands = {
  create_block: edit => create(edit, edit.input.text('type')),
  create_invoice_block: createInvoice,
  update_block: update,
  update_block_columns: setColumns,
  update_composition_layout: setLayout,
  finalize_select_composition_layout: ({revision, input}) => {
    const layout = blockIn(revision, input.text('blockId'));
    if (layout) layout.content = {...layout.content, is_finished: true};
    return updated;
  },
  move_block: move,
  delete_block: remove,
};

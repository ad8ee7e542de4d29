/*
 * Adds, changes, copies and deletes the pages of a revision. A page's position is its `order`
 * number, not its index in `pages`, so code that depends on the sequence sorts first. Copying and
 * deleting make their checks before the first change, so a refusal leaves the revision as it was.
 * Deleting also clears what depended on the page: invoice blocks elsewhere, pages emptied by that,
 * and unused variables and questions.
 */
import {conflict} from '../../http/HttpError';
import type {Page, Revision} from '../../records/smartFiles';
import {newId} from '../../storage/ids';
import {isBoundAnywhere} from '../reports/bound';
import {pageReport, rootIdOf} from '../reports/pageReport';
import {removeBlock, topBlocksOf, withInner} from './blockTree';
import {imageFromApp, mergeStyles} from './changes';
import {copyBlocks} from './copyBlocks';
import type {Edit, EditCommands} from './Edit';
import {pageLoaded, pagesList} from './replies';

/**
 * The id may be anything that a request contains. Without a match, the result is undefined, and
 * callers have to handle that.
 */
export const pageIn = ({pages}: Revision, id: unknown) => pages.find(({page_id}) => page_id === id);

const pagesInOrder = ({pages}: Revision) => pages.toSorted((one, other) => one.order - other.order);

/**
 * The new page gets a number between its neighbours, so no other page has to be renumbered. With
 * the orders 1, 2 and 3, a page behind the first gets 1.5. Without `behind` it gets 4, and in an
 * empty revision 1.
 */
export function addPage(revision: Revision, title: string, behind?: Page): Page {
  const orders = pagesInOrder(revision).map(({order}) => order);
  const last = behind?.order ?? orders.at(-1) ?? 0;
  const next = orders.find(order => order > last);
  const order = next === undefined ? last + 1 : (last + next) / 2;
  const page: Page = {page_id: `page-${newId()}`, title, order, is_submitted: false};
  revision.pages.push(page);
  return page;
}

const holds = ({blocks}: Revision, {page_id}: Page, ...types: string[]) =>
  blocks.some(block => block.page_id === page_id && types.includes(block.type));

/**
 * A page with one of these blocks can't be duplicated, and deleting it takes the rest of the
 * invoice along.
 */
const INVOICE = ['invoice_container_block', 'recurring_schedule_block'];
const PAY = 'charge_container_block';

/** These blocks are deleted together, even if they are on different pages. */
export const invoiceBlocksOf = ({blocks}: Revision) =>
  blocks.filter(({type}) => [...INVOICE, 'services_block', PAY].includes(type));

/** Never deletes the last page. Returns whether the page was deleted. */
export function dropIfEmpty(revision: Revision, page_id: string) {
  // A page that still has blocks is kept too.
  if (revision.pages.length === 1 || revision.blocks.some(block => block.page_id === page_id)) return false;
  revision.pages = revision.pages.filter(page => page.page_id !== page_id);
  return true;
}

/** A recap repeats what was chosen on an earlier page, so it can't come before that page. */
function dropEarlyRecaps(revision: Revision) {
  const pages = pagesInOrder(revision);
  const services = pages.findIndex(page => holds(revision, page, 'services_selection_block'));
  // If no page offers services, `findIndex` gives -1, which becomes 0 here, so no recap is
  // removed. If the third page offers them, the first two lose their recaps.
  const early = pages.slice(0, Math.max(0, services)).map(({page_id}) => page_id);
  for (const {page_id, content} of revision.blocks) {
    if (!early.includes(page_id) || typeof content?.html !== 'string') continue;
    // The `s` flag lets a recap span several lines, and the lazy match ends at the first closing
    // tag.
    content.html = content.html.replace(/<div data-recap="[^"]*">.*?<\/div>/gs, '');
  }
}

function duplicate({revision, input}: Edit) {
  const page = pageIn(revision, input.text('pageId'));
  if (!page) return;
  if (holds(revision, page, ...INVOICE, PAY, 'schedule_container_block')) {
    throw conflict('A file can have only one invoice, one payment and one scheduler.');
  }
  // Passing `page` puts the copy directly behind it, not at the end.
  const copy = addPage(revision, `${page.title} (copy)`, page);
  Object.assign(copy, {styles: page.styles, background_image: page.background_image});
  for (const block of topBlocksOf(revision, page.page_id)) copyBlocks(revision, block, revision, copy.page_id);
}

function remove(edit: Edit) {
  const {revision, input} = edit;
  const page = pageIn(revision, input.text('pageId'));
  if (!page) return;
  if (revision.pages.length === 1) throw conflict('A file needs at least one page.');
  // The parts of an invoice can be spread over several pages. If this page has none of the listed
  // types, the list stays empty and the steps for other pages do nothing.
  const elsewhere = holds(revision, page, ...INVOICE, PAY)
    ? invoiceBlocksOf(revision).filter(({page_id}) => page_id !== page.page_id)
    : [];
  // The blocks on other pages need their own check, including their inner blocks, because
  // `pageReport` is asked about this page alone.
  const isKept = elsewhere.some(block => isBoundAnywhere(edit, withInner(revision, block)));
  if (isKept || pageReport(edit, page).isDeleteDisabled) {
    throw conflict('This page has been signed or paid, so it can’t be deleted.');
  }
  revision.pages = revision.pages.filter(one => one !== page);
  revision.blocks = revision.blocks.filter(({page_id}) => page_id !== page.page_id);
  for (const block of elsewhere) removeBlock(revision, block);
  // Has to wait until all the blocks are removed, or a page with two invoice blocks would still
  // count as filled. A page that comes up twice does no harm: the second call finds nothing to
  // remove.
  for (const {page_id} of elsewhere) dropIfEmpty(revision, page_id);
  dropLooseVariables(revision);
}

/**
 * Goes by the blocks that are left, so it must run after the last block has been removed.
 */
function dropLooseVariables(revision: Revision) {
  const used = new Set(revision.blocks.map(({connected_variable_id}) => connected_variable_id));
  revision.variables = revision.variables.filter(({variable_id}) => used.has(variable_id));
  revision.questions = revision.questions.filter(({connected_variable_id}) => used.has(connected_variable_id));
}

export const pageCommands: EditCommands = {
  get_pages: () => pagesList,

  add_page: ({revision, input}) => {
    // An empty title also becomes "Untitled page". If `afterPageId` is missing or unknown, the
    // page goes to the end.
    addPage(revision, input.textOr('pageTitle', '') || 'Untitled page', pageIn(revision, input.all.afterPageId));
    return [];
  },

  update_page: ({revision, input}) => {
    const sent = input.within('page');
    const page = pageIn(revision, sent.text('page_id'));
    if (!page) return [];
    page.title = sent.textOr('title', page.title);
    if (sent.has('styles')) page.styles = mergeStyles(page.styles, sent.record('styles'));
    const order = sent.number('order', page.order);
    if (order !== page.order) {
      // The new order must be stored first, because `dropEarlyRecaps` sorts the pages by it.
      page.order = order;
      dropEarlyRecaps(revision);
    }
    return [];
  },

  update_page_background_image: ({revision, input}) => {
    // The request names the page by the id of its root block, so `pageIn` can't be used here.
    const page = revision.pages.find(one => rootIdOf(one) === input.text('pageRootBlockId'));
    if (page) page.background_image = imageFromApp(input.record('img')) as Page['background_image'];
    return pageLoaded;
  },

  duplicate_page: edit => {
    duplicate(edit);
    return pagesList;
  },

  delete_page: edit => {
    remove(edit);
    return pagesList;
  },
};

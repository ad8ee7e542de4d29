/*
 * Sums up each page for the app from the blocks that stand on it. Blocks are linked to their page
 * by `page_id`, and flags such as `isPaymentPage` follow from the types found there, so they
 * change as soon as a block is added or removed.
 */
import type {Image} from '../../records/images';
import type {Block, Page} from '../../records/smartFiles';
import type {Shown} from '../editing/Edit';
import {isValidPage} from '../editing/validate';
import type {Report} from '../protocol';
import {isBoundAnywhere} from './bound';
import {pictureReport} from './pictures';
import {scheduleFacts} from './scheduleFacts';

/** The app adds blocks to a page by the id of its root. The file doesn't store this root. */
export const rootIdOf = ({page_id}: Pick<Page, 'page_id'>) => `root-${page_id}`;

/**
 * Looks for the marker in the stored text, so it is true even while the recap has no rows to show.
 */
const hasRecap = ({content}: Block) => String(content?.html ?? '').includes('data-recap=');

export function pageReport(shown: Shown, page: Page): Report {
  const blocks = shown.revision.blocks.filter(({page_id}) => page_id === page.page_id);
  const has = (type: string) => blocks.some(block => block.type === type);
  // Only the first scheduler on a page counts. Without one, its facts are missing from the report.
  const scheduler = blocks.find(({type}) => type === 'schedule_container_block');
  return {
    page_id: page.page_id,
    title: page.title,
    order: page.order,
    root_block_id: rootIdOf(page),
    styles: {background_color: '#FFFFFF', background_color_opacity: 100, opacity: 100, ...page.styles},
    background_image: pictureReport(page.background_image as Image | undefined),
    isValid: isValidPage(shown, blocks),
    isContractContainerBlock: has('contract_block'),
    isContractRecaps: blocks.some(hasRecap),
    isInvoiceContainerBlock: has('invoice_container_block') || has('recurring_schedule_block'),
    isPayContainerBlock: has('charge_container_block'),
    isPaymentPage: has('charge_container_block'),
    isServiceSelectionContainerBlock: has('services_selection_block'),
    isScheduleContainerBlock: scheduler !== undefined,
    isDeleteDisabled: isBoundAnywhere(shown, blocks),
    ...(scheduler && scheduleFacts(shown.revision, scheduler)),
  };
}

/**
 * `toSorted` returns a new array, so the order in which the revision stores its pages stays as it
 * is.
 */
export const pageReports = (shown: Shown) =>
  shown.revision.pages.toSorted((one, other) => one.order - other.order).map(page => pageReport(shown, page));

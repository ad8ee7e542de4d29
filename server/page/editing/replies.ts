/*
 * Builds the events that commands answer with. A reply is a function of the edit, so it runs after
 * the command and reports the state the command left behind. Which page or block it reports
 * depends on page_id and selected, which commands may set beforehand.
 */
import type {Json} from '../../http/Input';
import {blockReport} from '../reports/blockReport';
import {itemReports} from '../reports/invoiceReports';
import {pageReports} from '../reports/pageReport';
import type {Edit, Reply} from './Edit';

export const says =
  (eventName: string, eventData: Json = {}): Reply =>
  () => ({eventName, eventData});

export function pagesIn(edit: Edit) {
  const pages = pageReports(edit);
  // Falls back to the first page if page_id names none, for example after that page was deleted.
  return {pages, selectedPage: pages.find(({page_id}) => page_id === edit.page_id) ?? pages[0]};
}

export const pageLoaded: Reply = edit => ({eventName: 'page_loaded', eventData: pagesIn(edit)});
export const pagesList: Reply = edit => ({eventName: 'pages_list', eventData: pagesIn(edit)});
export const isDirtyFlow = says('is_dirty_flow');

const selectedReport = (edit: Edit) => {
  const id = edit.selected?.block_id ?? '';
  const block = edit.revision.blocks.find(({block_id}) => block_id === id);
  // The selection can also be an item of an invoice, which isn't a block and has its own reports.
  return block ? blockReport(edit, block) : itemReports(edit)[id];
};

/** The reply to most changes: the report of the selected block, even if another one was changed. */
export const updated: Reply = edit => {
  const block = selectedReport(edit);
  // Without a report to show, the page only learns that the draft has changed.
  return block ? {eventName: 'block_updated', eventData: {block}} : {eventName: 'is_dirty_flow', eventData: {}};
};

/** Selects a block, which opens its sheet. */
export const selects =
  (block_id: string): Reply =>
  edit => {
    const block = edit.revision.blocks.find(one => one.block_id === block_id);
    if (!block) return [];
    // Stored on the edit, so replies that run later report this block too.
    edit.selected = {block_id, type: block.type};
    return {eventName: 'block_selected', eventData: {block: blockReport(edit, block)}};
  };

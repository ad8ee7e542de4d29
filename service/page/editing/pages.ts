/*
 * Lists the pages of a revision and adds new ones, placing them by number instead of by position
 * in the array.
 */
import {newId} from '../../storage/ids';
import type {EditCommands} from './Edit';
import {pagesList} from './replies';

export const pageCommands: EditCommands = {
  get_pages: () => pagesList,
  add_page: ({revision, input}) => {
    const orders = revision.pages.map(({order}) => order).toSorted((one, other) => one - other);
    const before = revision.pages.find(({page_id}) => page_id === input.textOr('afterPageId', null))?.order;
    const after = before === undefined ? undefined : orders.find(order => order > before);
    // Between orders 1 and 2 a page gets 1.5, so no other page is renumbered. After the last of 3
    // it gets 4, and in an empty file 1.
    const last = before ?? orders.at(-1) ?? 0;
    revision.pages.push({
      page_id: `page-${newId()}`,
      title: input.textOr('pageTitle', '') || 'Untitled page',
      order: after === undefined ? last + 1 : (last + after) / 2,
      is_submitted: false,
    });
    return undefined;
  },
};

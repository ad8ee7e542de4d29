/*
 * Checks how the lengths of the pages move the page number and end the paging, and that starting a
 * new list outdates an earlier request.
 */
import {expect, test} from 'vitest';
import {ReusableSmartFileTemplatesStore} from './ReusableSmartFileTemplatesStore';

const page = (length: number) => Array.from({length}, (_, index) => ({_id: String(index)}));

// A full page has ten templates. After 10 and 0 the total is still 10, but page 2 needs 20, so the
// paging ends there.
test.each([
  {pages: [10], next: 2, hasMore: true},
  {pages: [9], next: 1, hasMore: false},
  {pages: [0], next: 1, hasMore: false},
  {pages: [10, 0], next: 2, hasMore: false},
  {pages: [10, 10], next: 3, hasMore: true},
])('after pages of $pages templates there are more: $hasMore', ({pages, next, hasMore}) => {
  const store = new ReusableSmartFileTemplatesStore();
  store.setIsLoadingTemplates(true);
  pages.forEach((length, index) => {
    store.updateTemplates(page(length), index === 0);
  });

  expect(store).toMatchObject({currentPageNumber: next, shouldLoadMoreTemplates: hasMore, isLoadingTemplates: false});
});

test('a late response for one picker does not change the list of the next one', () => {
  const store = new ReusableSmartFileTemplatesStore();
  store.setIsLoadingTemplates(true);
  const isForContracts = store.requests.start();
  store.setIsLoadingTemplates(true);
  const isForInvoices = store.requests.start();
  // Loading a further page belongs to the same list, so it must not outdate the second request.
  store.setIsLoadingMoreTemplates(true);

  expect([isForContracts(), isForInvoices()]).toEqual([false, true]);
});

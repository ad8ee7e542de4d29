/*
 * Collects templates page by page and works out from their total whether another page can follow.
 * Starting a load resets the paging and outdates earlier requests, and an arriving page ends both
 * loading states.
 */
import {makeAutoObservable} from 'mobx';
import {LatestRequest} from '@/core/LatestRequest';
import type {RawRecord} from '@/model/entities/base/RawRecord';

const PAGE_SIZE = 10;

/** All pickers of the builder share this list. */
export class ReusableSmartFileTemplatesStore {
  currentPageNumber = 1;
  isLoadingTemplates = false;
  isLoadingMoreTemplates = false;
  shouldLoadMoreTemplates = true;
  smartFileTemplates: readonly RawRecord[] = [];

  /** Another picker may have started a new list since the request. */
  readonly requests = new LatestRequest();

  constructor() {
    makeAutoObservable(this, {requests: false}, {deep: false});
  }

  setIsLoadingTemplates(isLoading: boolean) {
    this.isLoadingTemplates = isLoading;
    if (!isLoading) return;
    // The old templates stay in the list until a first page replaces them.
    this.requests.invalidate();
    this.currentPageNumber = 1;
    this.shouldLoadMoreTemplates = true;
  }

  setIsLoadingMoreTemplates(isLoading: boolean) {
    this.isLoadingMoreTemplates = isLoading;
  }

  setShouldLoadMore(value: boolean) {
    this.shouldLoadMoreTemplates = value;
  }

  updateTemplates(page: readonly RawRecord[], isFirstPage: boolean) {
    this.smartFileTemplates = isFirstPage ? page : [...this.smartFileTemplates, ...page];
    this.isLoadingTemplates = false;
    this.isLoadingMoreTemplates = false;
    // Compares the total, not the length of the page: 10 and 10 make 2 * 10, so page 3 is next,
    // while 13 ends the paging. A full last page is only recognized when the next one comes back
    // empty.
    if (this.smartFileTemplates.length === this.currentPageNumber * PAGE_SIZE) this.currentPageNumber += 1;
    else this.shouldLoadMoreTemplates = false;
  }
}

/*
 * Collects search parameters in chained calls and then loads the matching members page by page.
 * The setters fill one `params` object that is sent with each request, and the paging fields taken
 * from the response tell `finished` whether to go on. An instance holds the progress of one
 * search, so its fetches have to run one after the other.
 */
import {AppEventBus} from '@/core/AppEventBus';
import type {EventName} from '@/core/AppEvents';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {tryAndLog} from '@/core/tryAndLog';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {CommunityService} from './CommunityService';

interface Place {
  lat?: number | null;
  long?: number | null;
}

export class CommunityUsersQuery {
  static readonly PROJECT_QUERY_TYPES = {RANDOM_PROJECT_WITH_IMAGE: 'random_project_with_image'};

  params: Record<string, unknown> & {num_results: number; page: number} = {num_results: 20, page: 1};
  resultLimit?: number;
  curPage?: number;
  isLastPage?: boolean;
  totalCount?: number;
  totalPages?: number;
  fetchedResultsCount = 0;

  /** Sets the maximum number of members on all pages together. */
  limit(count: number) {
    this.resultLimit = count;
    // `limit(4)` lowers the page size from 20 to 4, but a smaller size set before, such as 2,
    // stays.
    return this.pageSize(Math.min(count, this.params.num_results));
  }

  pageSize = (num_results: number) => this.with({num_results});

  /**
   * An empty place leaves the query unchanged. An undefined radius becomes 100 in
   * `nearCoordinates`.
   */
  nearLocation({lat, long}: Place = {}, radius?: number) {
    return lat && long ? this.nearCoordinates(lat, long, radius) : this;
  }

  nearCoordinates = (lat: number, long: number, radius = 100) => this.with({lat, long, radius});

  /** `isRequired` leaves out members without such a project. */
  includeProject = (type: string, isRequired: boolean) =>
    this.with({include_project: type, require_project: isRequired});

  vendorTypes = (vendor_types: string[]) => this.with({vendor_types});
  excludeVendorTypes = (exclude_vendor_types: string) => this.with({exclude_vendor_types});

  finished() {
    return !!this.isLastPage || (!!this.resultLimit && this.fetchedResultsCount >= this.resultLimit);
  }

  /**
   * The end mark and the count must be cleared first, because `fetch` returns an empty list while
   * the query is finished.
   */
  fetchStart() {
    this.isLastPage = undefined;
    this.totalCount = undefined;
    this.totalPages = undefined;
    this.fetchedResultsCount = 0;
    return this.fetchPage(1);
  }

  /**
   * `curPage` is unset before the first response, and then the search begins at page 1.
   */
  fetchMore() {
    return this.curPage ? this.fetch(this.curPage + 1) : this.fetchStart();
  }

  fetchPage(page: number) {
    // If this request fails, `fetchMore` starts over instead of continuing from the page loaded
    // before.
    this.curPage = undefined;
    return this.fetch(page);
  }

  async fetchAll() {
    const members = await this.fetchStart();
    // Each page has to arrive before the next is requested, as its response sets the next page
    // number and the end mark.
    while (!this.finished()) members.push(...(await this.fetchMore()));
    return members;
  }

  /** Loads all pages, and emits `event` after each of them. */
  fetchAllSync(event?: EventName) {
    const announce = () => event && void AppEventBus.asyncEmit<EventName>(event, {finished: this.finished()});
    void tryAndLog('Searching the community', async () => {
      await this.fetchStart();
      announce();
      while (!this.finished()) {
        await this.fetchMore();
        announce();
      }
    });
  }

  private with(params: object) {
    Object.assign(this.params, params);
    return this;
  }

  /** Sends no request after the last page. */
  private async fetch(page: number): Promise<CommunityMember[]> {
    if (this.finished()) return [];
    this.params.page = page;
    const {data, ...response} = await CommunityService.listNetworkUsers(this.params);
    // Thrown before the paging fields change, so after a failure `fetchMore` asks for the same
    // page again.
    if (!data) throw new Error('NetworkUsers API query error');
    this.curPage = response.cur_page;
    // An empty page counts as the last one whatever the server says; otherwise the loops could go
    // on without end.
    this.isLastPage = response.last_page || !data.length;
    this.totalCount = response.total_count;
    this.totalPages = response.total_pages;
    this.fetchedResultsCount += data.length;
    return toCamelCaseKeys<CommunityMember[]>(data);
  }
}

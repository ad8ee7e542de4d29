/*
 * Holds the results of one search term for several result types, each with its own requests,
 * paging and status. Typing clears the results at once and starts a search after a pause; a
 * response then goes through `take`, which replaces or extends the rows of its type. `renew`
 * instead fetches the shown range again and merges it into the old rows. Each request keeps a
 * check that turns false once the results are reset or the store is closed, so late responses
 * can't write into newer results.
 */
import {debounce} from 'es-toolkit/function/debounce';
import {makeAutoObservable, when} from 'mobx';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {Crashes} from '@/constants/Crashes';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {LoadStatus} from '@/src/app/Components/lists/useLoaded';
import {renewedRows} from './renewedRows';
import {SearchController, type SearchPage} from './SearchController';
import type {SearchRow} from './searchRows';

const {CATEGORIES, TYPES, RESULTS_PER_SECTION} = SEARCH.SEARCH_RESULTS;
const MS_OF_QUIET = 1000;
/** The largest page that the server returns. */
const LARGEST_PAGE = 100;

/** Each type needs a request of its own. */
const TYPES_OF: Record<string, string[] | undefined> = {
  [CATEGORIES.PROJECTS]: [CATEGORIES.PROJECTS],
  [CATEGORIES.CONTACTS]: [CATEGORIES.CONTACTS],
  [CATEGORIES.FILES]: [TYPES.FILE],
  [CATEGORIES.FLOWS]: [TYPES.FLOW],
  [CATEGORIES.FILES_AND_FLOWS]: [TYPES.FILE, TYPES.FLOW],
};

/**
 * A category without an entry gives an empty list, so it adds no requests.
 */
export const typesOf = (category: string) => TYPES_OF[category] ?? [];

/**
 * `totalFetched` can exceed the number of rows, because results that searches don't show are left
 * out of `results`. `status` is about the first page and `moreStatus` about the later ones, whose
 * failure leaves the rows in place.
 */
export interface SearchTypeResults {
  results: readonly SearchRow[];
  totalResults: number;
  /** The offset of the next page. */
  totalFetched: number;
  status: LoadStatus;
  moreStatus: LoadStatus;
}

/**
 * Shared by all types after a reset, so it must not be mutated. It starts as loading so that the
 * empty list isn't taken for a search that found nothing.
 */
const NOTHING_YET: SearchTypeResults = {
  results: [],
  totalResults: 0,
  totalFetched: 0,
  status: 'loading',
  moreStatus: 'ready',
};

const track = (kind: string, name: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(kind, name, {...properties});

/** Called with the chosen result, or with the typed text if none of the results is the right one. */
export type SelectItem = (hit: SearchRow | {term: string}) => unknown;

/** Responses to earlier searches are ignored. */
export class SearchStore {
  searchTerm = '';
  readonly types: readonly string[];
  /**
   * Replaced as a whole at each change, because with `deep: false` MobX doesn't notice changes
   * inside the object.
   */
  private found: Record<string, SearchTypeResults> = {};
  private readonly requests = new LatestRequest();
  /**
   * Separate from `requests`, so that a new renewal makes an older one obsolete without dropping a
   * page that is being loaded.
   */
  private readonly renewals = new LatestRequest();
  private readonly searchWhenQuiet = debounce(() => this.newSearch(), MS_OF_QUIET);

  constructor(
    categories: readonly string[],
    private readonly selectItem: SelectItem,
  ) {
    this.types = categories.flatMap(typesOf);
    makeAutoObservable<this, 'answers' | 'renewals' | 'searchWhenQuiet' | 'selectItem'>(
      this,
      {answers: false, renewals: false, searchWhenQuiet: false, selectItem: false},
      {deep: false},
    );
    this.resetResults();
  }

  of(type: string) {
    return this.found[type] ?? NOTHING_YET;
  }

  /**
   * Loading comes before failed, and failed before ready: a ready, a failed and a loading type
   * together give loading. An empty list of types gives ready.
   */
  statusOf(types = this.types): LoadStatus {
    const statuses = types.map(type => this.of(type).status);
    return statuses.find(status => status === 'loading') ?? statuses.find(status => status === 'failed') ?? 'ready';
  }

  countOf(types = this.types) {
    return types.reduce((count, type) => count + this.of(type).totalResults, 0);
  }

  trimmedResults(type: string) {
    return this.of(type).results.slice(0, RESULTS_PER_SECTION);
  }

  searchTermChanged(text: string) {
    if (text === this.searchTerm) return;
    this.searchTerm = text;
    this.updateSearchResults();
  }

  /** Searches again as soon as the member has stopped typing. */
  updateSearchResults() {
    this.resetResults();
    this.searchWhenQuiet();
  }

  newSearch() {
    // Otherwise a search started directly would be repeated when the pause after typing ends.
    this.searchWhenQuiet.cancel();
    track(ANALYTICS_EVENT_NAMES._ACTION, 'new_search_term', {term: this.searchTerm, char_num: this.searchTerm.length});
    this.resetResults();
    for (const type of this.types) void this.search(type);
  }

  /** Loads the shown results again. The old ones stay until the response has arrived. */
  renew() {
    const [counts, isLatest] = [this.requests.start(), this.renewals.startLatest()];
    for (const type of this.types) void this.renewType(type, () => counts() && isLatest());
  }

  searchAgain(type: string) {
    // With the first page in place, only a later page can have failed, so that one is requested
    // again.
    if (this.of(type).status === 'ready') return this.getMoreResults(type);
    this.change(type, {status: 'loading'});
    void this.search(type);
  }

  getMoreResults(type: string) {
    const {totalFetched, totalResults, status, moreStatus} = this.of(type);
    // A failed page doesn't block another try. Its failure left `totalFetched` as it was, so with
    // 20 of 45 fetched the offset is 20 again.
    if (status !== 'ready' || moreStatus === 'loading' || totalFetched >= totalResults) return;
    track(ANALYTICS_EVENT_NAMES._ACTION, 'search_results_next_page', {term: this.searchTerm, type});
    this.change(type, {moreStatus: 'loading'});
    void this.search(type, totalFetched);
  }

  /** `tab` is the one in which the result was tapped. */
  searchResultSelected(hit: SearchRow | {term: string}, tab?: string) {
    const type = 'type' in hit ? hit.type : undefined;
    track(ANALYTICS_EVENT_NAMES._TAPPED, 'search_result', {type, tab, term: this.searchTerm});
    void this.selectItem(hit);
  }

  /** Responses that arrive after this are ignored. */
  close() {
    this.searchWhenQuiet.cancel();
    // Renewals check `requests` too, so this also stops the ones that are running.
    this.requests.invalidate();
  }

  private resetResults() {
    this.requests.invalidate();
    this.found = Object.fromEntries(this.types.map(type => [type, NOTHING_YET]));
  }

  private change(type: string, changes: Partial<SearchTypeResults>) {
    this.found = {...this.found, [type]: {...this.of(type), ...changes}};
  }

  /**
   * Fetches from offset 0 in large pages until the range shown before is covered. With 120 of 300
   * fetched, full pages at 0 and 100 are loaded, and `totalFetched` becomes 200. The rows change
   * only when all these pages are in, so a failure leaves the old ones.
   */
  private async renewType(type: string, counts: () => boolean): Promise<void> {
    const shown = this.of(type);
    if (!counts() || shown.status !== 'ready') return;
    if (shown.moreStatus === 'loading') {
      // A reset ends this wait as well, because it puts `moreStatus` back to ready; the repeated
      // call then stops at `counts()`.
      await when(() => this.of(type).moreStatus !== 'loading');
      return this.renewType(type, counts);
    }
    const found: SearchRow[] = [];
    let page: SearchPage | undefined;
    // A page that makes no progress ends the loop, as the same offset would otherwise be requested
    // forever.
    do {
      const offset: number = page?.totalFetched ?? 0;
      page = await SearchController.search({type, term: this.searchTerm, offset, pageSize: LARGEST_PAGE});
      if (!counts() || page.hasFailed) return;
      found.push(...page.results);
    } while (page.totalFetched > page.offset && page.totalFetched < Math.min(shown.totalFetched, page.totalResults));

    // The next page was loaded in the meantime, so these results are incomplete.
    if (this.of(type) !== shown) return this.renewType(type, counts);
    const {totalResults, totalFetched} = page;
    this.change(type, {
      results: renewedRows(shown.results, found),
      totalResults,
      totalFetched,
      moreStatus: 'ready',
    });
  }

  private async search(type: string, offset = 0) {
    const counts = this.requests.start();
    const term = this.searchTerm;
    let page = await SearchController.search({type, term, offset});
    // A page may contain only results that searches don't show, such as templates.
    while (
      counts() &&
      !page.results.length &&
      page.totalFetched > page.offset &&
      page.totalFetched < page.totalResults
    ) {
      page = await SearchController.search({type, term, offset: page.totalFetched});
    }
    // The offset passed in decides, not the page's own: a first search that skipped a page of
    // hidden results ends at a later offset but still has no rows before it.
    if (counts()) this.take(page, offset > 0);
    else Log.log(`Received search results for an obsolete search (results term - ${term}). Ignoring`);
  }

  private take({type, offset, results, totalResults, totalFetched, hasFailed}: SearchPage, isFurther: boolean) {
    // If a later page has no total, it is an error, because the earlier pages had one.
    if (hasFailed || (offset > 0 && !totalResults)) {
      Log.log(Crashes.JIRA_ISSUES._MOBILE_3201, 'a page of results does not join the others', {type, offset});
      this.change(type, isFurther ? {moreStatus: 'failed'} : {status: 'failed'});
      return;
    }
    const before = isFurther ? this.of(type).results : [];
    this.change(type, {
      results: [...before, ...results],
      totalResults,
      totalFetched,
      status: 'ready',
      moreStatus: 'ready',
    });
  }
}

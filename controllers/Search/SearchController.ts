import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {Log} from '@/core/Log';
import {SearchService} from '@/core/SearchService';
import {workspaceOf} from './foundWorkspace';
import {type FoundItem, getFileStatus, rowOf, type SearchRow} from './searchRows';

export interface SearchPage<Row = SearchRow> {
  term: string;
  offset: number;
  type: string;
  totalResults: number;
  results: Row[];
  /** The offset of the next page. Also counts results that aren't shown. */
  totalFetched: number;
  hasFailed?: true;
}

const {CATEGORIES, TYPES, API_ENDPOINT_BUSINESS_UNIT_NAMES} = SEARCH.SEARCH_RESULTS;
const {PROJECTS, FILES, FLOWS} = API_ENDPOINT_BUSINESS_UNIT_NAMES;
const PAGE_SIZE = 20;

const endpointOf = (type: string) =>
  type.replace(CATEGORIES.PROJECTS, PROJECTS).replace(TYPES.FILE, FILES).replace(TYPES.FLOW, FLOWS);

const transformResults = (results: FoundItem[]) => results.flatMap(result => rowOf(result) ?? []);

const transformResultsToWorkspaceEntities = (results: FoundItem[]) =>
  results.flatMap(({properties}) => workspaceOf(properties) ?? []);

interface Search {
  /** A value of `CATEGORIES` or `TYPES`. */
  type: string;
  /** If empty, the search finds everything of this type. */
  term: string;
  offset: number;
  hidesArchived?: boolean;
  pageSize?: number;
}

/** Never rejects. After a failure, the page is empty and has `hasFailed`. */
async function fetchPage<Row>(
  {hidesArchived, pageSize = PAGE_SIZE, ...page}: Search,
  toRows: (results: FoundItem[]) => Row[],
): Promise<SearchPage<Row>> {
  const {type, term, offset} = page;
  try {
    const {total_results, results = []} = await SearchService.search(endpointOf(type), term, {
      offset,
      page_size: pageSize,
      ...(hidesArchived && {hide_archived_workspaces: true}),
    });
    return {...page, totalResults: total_results, results: toRows(results), totalFetched: offset + results.length};
  } catch (error) {
    Log.log('A search has failed', error);
    return {...page, totalResults: 0, results: [], totalFetched: offset, hasFailed: true};
  }
}

export const SearchController = {
  search: (search: Search) => fetchPage(search, transformResults),
  /** Returns the found projects as entities, for lists that show projects, instead of search rows. */
  searchProjects: (search: Omit<Search, 'type'>) =>
    fetchPage({...search, type: CATEGORIES.PROJECTS}, transformResultsToWorkspaceEntities),
  transformResults,
  transformResultsToWorkspaceEntities,
  getFileStatus,
};

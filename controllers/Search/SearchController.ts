import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {Log} from '@/core/Log';
import {SearchService} from '@/core/SearchService';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {workspaceOf} from './foundWorkspace';
import {type FoundItem, getFileStatus, rowOf, type SearchRow} from './searchRows';

export interface SearchPage<Row = SearchRow> {
  term: string;
  offset: number;
  /** What was looked for: a value of `CATEGORIES` or `TYPES`. */
  type: string;
  /** How much fits in all. */
  totalResults: number;
  results: Row[];
  /** Where the next page begins. It counts what is left out of the rows, too. */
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

/** Never fails: a page that did not come is empty and says so. With `asEntities` projects come as in the model. */
function search(
  type: string,
  term: string,
  offset: number,
  hidesArchived: boolean,
  pageSize: number | undefined,
  asEntities: true,
): Promise<SearchPage<NonRealmWorkspace>>;
function search(
  type: string,
  term: string,
  offset: number,
  hidesArchived?: boolean,
  pageSize?: number,
): Promise<SearchPage>;
async function search(
  type: string,
  term: string,
  offset: number,
  hidesArchived = false,
  pageSize = 0,
  asEntities = false,
): Promise<SearchPage<SearchRow | NonRealmWorkspace>> {
  const page = {term, offset, type};
  try {
    const answer = await SearchService.search(term, endpointOf(type), offset, pageSize || PAGE_SIZE, hidesArchived);
    const {total_results: totalResults, results} = answer;
    return {
      ...page,
      totalResults,
      results:
        asEntities && type === CATEGORIES.PROJECTS
          ? transformResultsToWorkspaceEntities(results)
          : transformResults(results),
      totalFetched: offset + results.length,
    };
  } catch (error) {
    Log.log('A search has failed', error);
    return {...page, totalResults: 0, results: [], totalFetched: offset, hasFailed: true};
  }
}

/** Finds the member's projects, contacts and files, a page at a time. */
export const SearchController = {search, transformResults, transformResultsToWorkspaceEntities, getFileStatus};

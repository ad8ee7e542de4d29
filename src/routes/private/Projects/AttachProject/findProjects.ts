import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {SearchController} from '@/controllers/Search/SearchController';

const PAGE_SIZE = 20;

/** A page of the projects that are not in the archive. */
export async function findProjects(term: string, offset: number) {
  const {PROJECTS} = SEARCH.SEARCH_RESULTS.CATEGORIES;
  const page = await SearchController.search(PROJECTS, term, offset, true, PAGE_SIZE, true);
  // The pages before had a total.
  const isLost = offset > 0 && !page.totalResults;
  if (page.hasFailed || isLost) throw new Error('The projects did not load');
  const {results: items, totalFetched, totalResults} = page;
  return {items, next: totalFetched < totalResults ? totalFetched : undefined};
}

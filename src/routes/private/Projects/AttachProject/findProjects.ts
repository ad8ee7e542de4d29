import {SearchController} from '@/controllers/Search/SearchController';

/** A page of the projects that are not in the archive. */
export async function findProjects(term: string, offset: number) {
  const page = await SearchController.searchProjects({term, offset, hidesArchived: true});
  // An offset means that earlier pages had results. If there are none in total now, the request has failed.
  const isLost = offset > 0 && !page.totalResults;
  if (page.hasFailed || isLost) throw new Error('The projects did not load');
  const {results: items, totalFetched, totalResults} = page;
  return {items, next: totalFetched < totalResults ? totalFetched : undefined};
}

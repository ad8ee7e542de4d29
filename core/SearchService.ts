/*
 * Sends searches to the API: one for contacts, and one for records of a given type, page by page.
 */
import {api} from './api';
import {pathSegment} from './pathSegment';

export interface SearchResponse {
  total_results: number;
  results: {type: string; _id: string; score?: number; properties: Record<string, unknown>}[];
}

interface SearchedPage {
  offset: number;
  page_size: number;
  hide_archived_workspaces?: boolean;
}

export const SearchService = {
  getUsersByKey: async (params: object) => api.post<SearchResponse['results']>('search/contacts', params),

  /** Without a search term, lists all records of this type. */
  async search(type: string, term: string, page: SearchedPage) {
    // The fixed flags follow the spread, so a page object can't override them.
    const params = {...page, with_metadata: true, enrich_workspaces: true, enrich_files: true};
    const kind = pathSegment(type);
    // An empty term switches both the path and the HTTP method, from a POST to a GET of
    // `search_all`.
    return term
      ? api.post<SearchResponse>(`search/${kind}`, {...params, term})
      : api.get<SearchResponse>(`search_all/${kind}`, params);
  },
};

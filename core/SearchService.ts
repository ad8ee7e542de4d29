import {api} from './api';
import {pathSegment} from './pathSegment';

export interface SearchAnswer {
  total_results: number;
  results: {type: string; _id: string; score?: number; properties: Record<string, unknown>}[];
}

/** The search over everything that a member has. */
export const SearchService = {
  getUsersByKey: async (params: object) => api.post<SearchAnswer['results']>('search/contacts', params),

  /** Without a term it lists what there is. */
  async search(term: string, type: string, offset: number, page_size: number, hideArchived = false) {
    const params = {
      offset,
      with_metadata: true,
      enrich_workspaces: true,
      enrich_files: true,
      page_size,
      ...(hideArchived && {hide_archived_workspaces: true}),
    };
    const kind = pathSegment(type);
    return term
      ? api.post<SearchAnswer>(`search/${kind}`, {...params, term})
      : api.get<SearchAnswer>(`search_all/${kind}`, params);
  },
};

import {HTTPMethods} from '@/constants/HTTPMethods';
import {NetworkController} from './NetworkController';
import {pathSegment} from './pathSegment';

export interface SearchAnswer {
  total_results: number;
  results: {type: string; _id: string; score?: number; properties: Record<string, unknown>}[];
}

/** The search over everything that a member has. */
export const SearchService = {
  getUsersByKey: async (params: object) =>
    NetworkController.authenticatedRequest<SearchAnswer['results']>(
      '/api/v2/search/contacts',
      HTTPMethods._POST,
      params,
    ),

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
      ? NetworkController.authenticatedRequest<SearchAnswer>(`/api/v2/search/${kind}`, HTTPMethods._POST, {
          ...params,
          term,
        })
      : NetworkController.authenticatedRequest<SearchAnswer>(`/api/v2/search_all/${kind}`, HTTPMethods._GET, params);
  },
};

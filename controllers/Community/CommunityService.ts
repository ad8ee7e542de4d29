/*
 * Turns the community's questions and changes into server requests, for members, connections,
 * posts, search history and chapters. The methods keep no state and catch no errors, so a failed
 * request reaches the caller. Responses are passed on unconverted; callers such as
 * `CommunityUsersQuery` turn the keys into camel case. Ids that become part of a path go through
 * `pathSegment`, while ids in a body or in parameters are sent as they are.
 */
import {OPPORTUNITIES_FILTER_TYPE} from '@/constants/AppConstants/OPPORTUNITIES_FILTER_TYPE';
import {api} from '@/core/api';
import {LocalConfigController} from '@/core/LocalConfigController';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';

type PostResponse = RawRecord & {_id: string};
type Posts = {data?: PostResponse[]};
type Connected = {network?: RawRecord & {connection_data?: {connection_id: string; connection_status: string}}};
/**
 * `cur_page` and `last_page` steer the paging in `CommunityUsersQuery`, which treats a missing
 * `data` as an error but an empty one as the end.
 */
type MemberPage = {data?: RawRecord[]; cur_page: number; last_page: boolean; total_count: number; total_pages: number};
type Enriched = {user: RawRecord; connections?: RawRecord[]; projects?: RawRecord[]};
export type Chapter = {id: string; name: string; city: string; state: string; coordinates: [number, number]};

const member = (id: string) => `network/user/${pathSegment(id)}`;
/**
 * Posts are reached by two paths with the same id: this one for reading and likes, `ownPost` for
 * edits and replies.
 */
const post = (id: string) => `network/opportunity/${pathSegment(id)}`;
const ownPost = (id: string) => `network/referrals/${pathSegment(id)}`;

export const CommunityService = {
  getNetworkUser: async (userId: string) => api.get(member(userId)),
  // Has the member path behind another prefix, so the id "abc" gives `m/network/user/abc`. The
  // user comes wrapped in `user`, next to the optional lists.
  getEnrichedNetworkUser: async (userId: string) => api.get<Enriched>(`m/${member(userId)}`),
  getNetworkUserFeed: async (userId: string) => api.get(`${member(userId)}/feed`),
  listNetworkUsers: async (params: object) => api.get<MemberPage>('network/users', params),
  updateUser: async (userId: string, body: object) => api.put(member(userId), body),

  // Resolves with a bare array, whereas `getNetworkUserProjects` wraps its list in `data` and
  // takes a page size.
  listNetworkUserProjects: async (userId: string) => api.get<RawRecord[]>(`network/projects/${pathSegment(userId)}`),
  getNetworkUserProjects: async (userId: string, params: {page_size: number; require_images?: true}) =>
    api.get<{data?: RawRecord[]}>(`${member(userId)}/projects`, params),

  getNetworkProjectDetails: async (projectId: string) => api.get(`network/project/${pathSegment(projectId)}`),

  getConnections: async (userId: string, params?: object) =>
    api.get(`network/connections/${pathSegment(userId)}`, params),
  getSuggestedConnections: async () => api.get('network/suggested_connections'),
  // The parameter name is also the key in the body, so renaming it would change what the server
  // receives. The same holds for the other parameters in snake case.
  createConnection: async (user_id: string) => api.post<Connected>('network/connections', {user_id}),
  updateConnection: async (connectionId: string, connection_action: 'approve' | 'ignore') =>
    api.put<Connected>(`network/connections/${pathSegment(connectionId)}`, {connection_action}),

  getOpportunity: async (opportunityId: string) => api.get<PostResponse>(post(opportunityId)),
  getOpportunitiesByIds: async (opportunity_ids: string[]) =>
    api.get<Posts>('network/opportunities', {opportunity_ids}),
  // `all_opportunities` is sent as true or false, but the other two filters appear just when
  // chosen: for `_MY_OPPORTUNITIES` the request has `all_opportunities: false` and
  // `my_opportunities_only: true`, without `following`. If one coordinate is missing, neither is
  // sent.
  getOpportunities: async (userId: string, filterType: number, lat?: number, lng?: number) =>
    api.get<Posts>(`${member(userId)}/opportunities`, {
      all_opportunities: filterType === OPPORTUNITIES_FILTER_TYPE._ALL_OPPORTUNITIES,
      all_projects: false,
      page_size: LocalConfigController.getOppPageSize(50),
      ...(filterType === OPPORTUNITIES_FILTER_TYPE._MY_OPPORTUNITIES && {my_opportunities_only: true}),
      ...(filterType === OPPORTUNITIES_FILTER_TYPE._FOLLOWING_OPPORTUNITIES && {following: true}),
      ...(lat && lng && {lat, lng}),
    }),

  serverCreateISO: async (body: object) => api.post<PostResponse>('network/referrals', body),
  updateOpportunity: async (opportunityId: string, body: object) => api.put<PostResponse>(ownPost(opportunityId), body),
  postCommentOnISO: async (opportunityId: string, comment_body: string) =>
    api.post<PostResponse>(`${ownPost(opportunityId)}/comment`, {comment_body}),
  // Sends the wanted state instead of a toggle, so repeating a request asks for the same result.
  setOpportunityLikeStatus: async (opportunityId: string, status: 'liked' | 'unliked') =>
    api.put<PostResponse>(`${post(opportunityId)}/like`, {status}),
  getOpportunityLikes: async (opportunityId: string) =>
    api.get<{data?: RawRecord[]; total?: number; is_liked?: boolean}>(`${post(opportunityId)}/likes`),
  addOppsViewdByUser: async (ids: string[]) => api.post('network/opportunity/view', {ids, status: 'viewed'}),

  getSearchHistory: async () => api.get<RawRecord[]>('network/search/history'),
  saveSearchHistoryRecord: async (object_id: string) =>
    api.post('network/search/history/record', {object_type: 'user', object_id}),

  getVDLChapters: async (query: string) => api.get<Chapter[]>('vdl/chapters/search', {query}),
  addUserToChapter: async (userId: string, chapterId: string) =>
    api.post(`vdl/${pathSegment(chapterId)}/members/${pathSegment(userId)}`),
};

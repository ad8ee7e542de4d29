/*
 * Sends the requests about a workspace: its stage, feed, members, messages and removal. One helper
 * builds the path of a workspace from its id, which `pathSegment` checks first, and the methods
 * append the action. Answers are passed on unchanged.
 */
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';

type ProjectHit = {properties: {event_name: string; workspace_id: string; event_id: string}};
/**
 * Success is reported for each id, so a request that resolves can still contain messages that
 * weren't sent.
 */
export type SendResponse = {couple_card?: RawRecord; send_results?: {id: string; success: boolean}[]};

const project = (id: string) => `workspaces/${pathSegment(id)}`;

/** Every method is async, so that it rejects instead of throwing if an id is invalid. */
export const WorkspaceService = {
  // Takes an object with an id, so a whole workspace can be passed.
  moveWorkspaceToStage: async (workspace: {id: string}, stageId: string) =>
    api.put(`${project(workspace.id)}/stages/${pathSegment(stageId)}`),
  serverCreateInquiry: async (fields: object) =>
    api.post<RawRecord & {_id: string}>('workspace/vendor_inquiries', fields),
  archiveInquiry: async (id: string, params: object) => api.put(`${project(id)}/block`, params),
  deleteWorkspace: async (id: string, params: object) => api.delete(project(id), params),
  // The answer is an object and thus always truthy. Read `is_deletable` from it.
  isDeletableWorkspace: async (id: string) => api.get<{is_deletable: boolean}>(`${project(id)}/is_deletable`),

  getWorkspace: async (id: string) => api.get(`m/${project(id)}`),
  getWorkspaceFeed: async (id: string) => api.get(`${project(id)}/feed`, {}),
  getWorkspaceAttachments: async (id: string) => api.get(`${project(id)}/attachments`),
  // The text is part of the path, so it passes the same check as an id.
  getProjectsByString: async (text: string) => api.get<ProjectHit[]>(`search/couple_cards/${pathSegment(text)}`),

  sendEmailToWorkspace: async (id: string, message: object) =>
    api.post<SendResponse>(`${project(id)}/message`, message),
  // The path takes the id of a file, not of a workspace.
  sendEmailToSelf: async (fileId: string, email: {html_body: string; subject: string}) =>
    api.post(`workspace_files/${pathSegment(fileId)}/email_preview`, email),
  markFeedItemsAsSeen: async (id: string, item_ids: string[]) =>
    api.put<RawRecord[]>(`${project(id)}/feed_items/seen`, {item_ids}),

  updateWorkspaceMembers: async (id: string, person: object) =>
    api.post<RawRecord & {_id: string; contact?: {_id: string}}>(`${project(id)}/members`, person),
  removeWorkspaceMember: async (id: string, userId: string) =>
    api.delete(`${project(id)}/members/${pathSegment(userId)}`),
};

/**
 * Stands outside the service, but is async for the same reason as its methods.
 */
export const deleteFeedItemService = async (workspaceId: string, feedItemId: string) =>
  api.delete(`${project(workspaceId)}/feed/${pathSegment(feedItemId)}`);

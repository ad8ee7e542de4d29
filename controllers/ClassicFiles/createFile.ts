import {NEW_INQUIRY_DEFAULT_TIMEZONE} from '@/constants/AppConstants/NEW_INQUIRY_DEFAULT_TIMEZONE';
import {memberCaches} from '@/core/memberCaches';
import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {EventService} from '@/model/services/EventService';
import {IS_IPHONE} from '@/platform/device';
import {refreshWorkspaceFile} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

export interface NewFile {
  fileType: string;
  /** Without one the file brings a project of its own. */
  workspaceId?: string;
  /** Of that project. */
  name?: string;
  templateId?: string;
  baseFileId?: string;
}

type Created = {fileId: string; workspaceId: string};

/** Files that are there but could not be read, by what was asked for: who asks again gets them, and no second one. */
const unread = new Map<string, Created>();
memberCaches.add(() => unread.clear());

/** Creates a file: blank, from a template or as a copy. */
export async function createFile(file: NewFile) {
  const request = JSON.stringify([CompanyController.getConnectedCompanyId(), file]);
  const created = unread.get(request) ?? (await create(file));
  unread.set(request, created);
  const {fileId, workspaceId} = created;
  await refreshWorkspaceFile(fileId);
  if (!WorkspaceController.getWorkspaceById(workspaceId)) await WorkspaceController.getWorkspace(workspaceId);
  unread.delete(request);
  return {created: true, ...created};
}

async function create({fileType, workspaceId, name = 'Draft', templateId, baseFileId}: NewFile): Promise<Created> {
  const params = {
    file_type: fileType,
    file_source: IS_IPHONE ? 'manual_ios_app' : 'manual_android_app',
    ...(templateId && {template_id: templateId}),
    ...(baseFileId && {base_file_id: baseFileId}),
  };
  if (!workspaceId) return createWithProject(fileType, params, name);
  const {_id} = await WorkspaceFileService.createFileInWorkspace(workspaceId, params);
  return {workspaceId, fileId: _id};
}

async function createWithProject(fileType: string, params: object, event_name: string) {
  const company = CompanyController.getConnectedCompany();
  const event = {
    event_name,
    event_type: company?.type,
    timezone: company?.defaultTimezone || NEW_INQUIRY_DEFAULT_TIMEZONE.toLowerCase(),
  };
  const answer = await EventService.createEventAndFile(fileType, {...params, event});
  return {workspaceId: answer.workspace_id, fileId: answer.workspace_file_id};
}

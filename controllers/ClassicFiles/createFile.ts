import {NEW_INQUIRY_DEFAULT_TIMEZONE} from '@/constants/AppConstants/NEW_INQUIRY_DEFAULT_TIMEZONE';
import {CompanyController} from '@/model/controllers/CompanyController';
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

/** Creates a file: blank, from a template or as a copy. */
export async function createFile({fileType, workspaceId, name = 'Draft', templateId, baseFileId}: NewFile) {
  const params = {
    file_type: fileType,
    file_source: IS_IPHONE ? 'manual_ios_app' : 'manual_android_app',
    ...(templateId && {template_id: templateId}),
    ...(baseFileId && {base_file_id: baseFileId}),
  };
  const created = workspaceId
    ? {workspaceId, fileId: (await WorkspaceFileService.createFileInWorkspace(workspaceId, params))._id}
    : await createWithProject(fileType, params, name);
  await refreshWorkspaceFile(created.fileId);
  return {created: true, ...created};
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

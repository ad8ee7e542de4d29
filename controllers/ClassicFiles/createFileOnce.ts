import {NEW_INQUIRY_DEFAULT_TIMEZONE} from '@/constants/AppConstants/NEW_INQUIRY_DEFAULT_TIMEZONE';
import {createOnce} from '@/core/createOnce';
import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {findNewProject, knownProjectIds, PROJECTS} from '@/model/controllers/workspace/createProjectOnce';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {EventService} from '@/model/services/EventService';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {IS_IPHONE} from '@/platform/device';
import {WorkspaceFileService} from './WorkspaceFileService';

export interface NewFile {
  fileType: string;
  /** Without this, the server creates a new project for the file. */
  workspaceId?: string;
  name?: string;
  templateId?: string;
  baseFileId?: string;
}

export type CreatedFile = {fileId: string; workspaceId: string};

type Listed = {_id: string; file_type: string; created_at?: string};

const knownIds = () => [
  ...knownProjectIds(),
  ...NonRealmWorkspaceFileManager.instance.getFilteredAll().map(({id}) => id),
];

async function newestFileOf(workspaceId: string, fileType: string, known: ReadonlySet<string>) {
  const {workspace_files = []} = (await WorkspaceService.getWorkspace(workspaceId)) as {workspace_files?: Listed[]};
  const [newest] = workspace_files
    .filter(({_id, file_type}) => file_type === fileType && !known.has(_id))
    .sort((a, b) => (b.created_at ?? '').localeCompare(a.created_at ?? ''));
  return newest && {workspaceId, fileId: newest._id};
}

/** Creates a classic file. If the response gets lost and the member tries again, no second file is created. */
export async function createFileOnce(file: NewFile) {
  const {fileType, workspaceId, name = 'Draft'} = file;
  // The project's files have to be loaded first. Otherwise an older file could be taken for the new one.
  const isKnown = !workspaceId || WorkspaceController.getWorkspaceById(workspaceId)?.workspaceFiles;
  if (!isKnown) await WorkspaceController.getWorkspace(workspaceId);

  return createOnce<CreatedFile>({
    name: `classic file ${JSON.stringify(file)}`,
    place: workspaceId ? `classic files of ${workspaceId}` : PROJECTS,
    create: () => (workspaceId ? createInProject(workspaceId, file) : createWithProject(name, file)),
    knownIds,
    idsOf: created => (workspaceId ? [created.fileId] : [created.fileId, created.workspaceId]),
    async find(known, others) {
      const projectId = workspaceId ?? (await findNewProject(name, known, others))?._id;
      return projectId ? newestFileOf(projectId, fileType, known) : undefined;
    },
  });
}

const paramsOf = ({fileType, templateId, baseFileId}: NewFile) => ({
  file_type: fileType,
  file_source: IS_IPHONE ? 'manual_ios_app' : 'manual_android_app',
  ...(templateId && {template_id: templateId}),
  ...(baseFileId && {base_file_id: baseFileId}),
});

async function createInProject(workspaceId: string, file: NewFile) {
  const {_id} = await WorkspaceFileService.createFileInWorkspace(workspaceId, paramsOf(file));
  return {workspaceId, fileId: _id};
}

async function createWithProject(event_name: string, file: NewFile) {
  const company = CompanyController.getConnectedCompany();
  const event = {
    event_name,
    event_type: company?.type,
    timezone: company?.defaultTimezone || NEW_INQUIRY_DEFAULT_TIMEZONE.toLowerCase(),
  };
  const response = await EventService.createEventAndFile(file.fileType, {...paramsOf(file), event});
  return {workspaceId: response.workspace_id, fileId: response.workspace_file_id};
}

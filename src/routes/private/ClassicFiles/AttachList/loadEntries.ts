/*
 * Fetches the entries of one picker section from the project, the user or the company, depending
 * on the source. Errors are not caught here, so the caller sees a rejected promise.
 */
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {AttachScreen, Entry, Source} from './attachKinds';

/** `most` only limits recent files. */
export async function loadEntries({fileType, workspaceId}: AttachScreen, source: Source, most: number) {
  switch (source) {
    case 'draft': {
      const project = workspaceId ? await WorkspaceController.getWorkspaceWrapper(workspaceId) : undefined;
      // No project id, or no project found, means an empty list rather than an error.
      return (project?.getRecentDrafts(fileType) ?? []) as Entry[];
    }
    case 'recent':
      // Flows get an empty list without a request.
      return fileType === 'flow' ? [] : ((await UserController.getRecentFiles(fileType, most)) as Entry[]);
    case 'template':
      return (await CompanyController.getTemplates(fileType)) as Entry[];
  }
}

import {noteMade} from '@/core/createOnce';
import {isDeleted} from '@/core/isDeleted';
import {sessionCaches} from '@/core/sessionCaches';
import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {type CreatedFile, createFileOnce, type NewFile} from './createFileOnce';
import {refreshWorkspaceFile} from './storedFiles';

/** Files that were created but not loaded, by their request. A retry returns them instead of creating others. */
const unread = new Map<string, CreatedFile>();
sessionCaches.add(() => unread.clear());

/** The member has opened this file, so the same request creates a new one next time. */
export function noteOpened(fileId: string) {
  noteMade(fileId);
  for (const [request, created] of unread) if (created.fileId === fileId) unread.delete(request);
}

export async function createFile(file: NewFile): Promise<CreatedFile & {created: true}> {
  const request = JSON.stringify([CompanyController.getConnectedCompanyId(), file]);
  const earlier = unread.get(request);
  const created = earlier ?? (await createFileOnce(file));
  unread.set(request, created);
  const {fileId, workspaceId} = created;
  try {
    await refreshWorkspaceFile(fileId);
    if (!WorkspaceController.getWorkspaceById(workspaceId)) await WorkspaceController.getWorkspace(workspaceId);
  } catch (failure) {
    if (!isDeleted(failure)) throw failure;
    unread.delete(request);
    if (earlier) return createFile(file);
    throw failure;
  }
  unread.delete(request);
  return {created: true, ...created};
}

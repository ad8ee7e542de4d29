import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {WorkspaceFileService} from './WorkspaceFileService';

const files = NonRealmWorkspaceFileManager.instance;

export const getFileById = (fileId?: string) => files.getById(fileId);

export function storeFile(answer: RawRecord & {_id: string}) {
  return files.createOrUpdateEntityNew(answer._id, answer) as NonRealmWorkspaceFile;
}

export const refreshWorkspaceFile = async (fileId: string) =>
  storeFile(await WorkspaceFileService.getWorkspaceFile(fileId));

/** The open screens and lists read the file again. */
export const announceFile = (news?: object) => void AppEventBus.asyncEmit(EVENT.WORKSPACE_FILE._UPDATED, news);

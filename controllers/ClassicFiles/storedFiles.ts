import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {errorDetails} from '@/core/RequestError';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {WorkspaceFileService} from './WorkspaceFileService';

const files = NonRealmWorkspaceFileManager.instance;

export const getFileById = (fileId?: string) => files.getById(fileId);

type FileResponse = RawRecord & {_id: string};

/** The ids of files that may be outdated: the response to a change got lost, and they have not been loaded since. */
const unseen = new Set<string>();

export function storeFile(response: FileResponse) {
  unseen.delete(response._id);
  return files.createOrUpdateEntityNew(response._id, response) as NonRealmWorkspaceFile;
}

export const refreshWorkspaceFile = async (fileId: string) =>
  storeFile(await WorkspaceFileService.getWorkspaceFile(fileId));

/** Returns the file as it is on the server. Loads it again only if it may be outdated. */
export const knownFile = async (fileId: string) =>
  unseen.has(fileId) ? refreshWorkspaceFile(fileId) : getFileById(fileId);

/** The server sends these codes if the change was made before, such as deleting an item that is gone. */
const DONE_ALREADY = [404, 409];

/** If the response gets lost, loads the file, and `hasHappened` checks whether it has the change. */
export async function storeChange(
  fileId: string,
  change: () => Promise<FileResponse>,
  hasHappened: (file: NonRealmWorkspaceFile, failure: unknown) => boolean,
) {
  try {
    return storeFile(await change());
  } catch (failure) {
    const isInDoubt = mayHaveSucceeded(failure) || DONE_ALREADY.includes(errorDetails(failure).code ?? 0);
    if (isInDoubt) unseen.add(fileId);
    const file = isInDoubt ? await refreshWorkspaceFile(fileId).catch(() => undefined) : undefined;
    if (!file || !hasHappened(file, failure)) throw failure;
    return file;
  }
}

interface Addition {
  fileId: string;
  name: string;
  add(): Promise<FileResponse>;
  /** Everything of the same type in a file, such as all payments. */
  allIn(file: NonRealmWorkspaceFile): readonly {id: string}[];
}

/** Additions that the server may have made, although the app has shown an error to the member. */
const inDoubt = new Set<string>();

/** If the response gets lost, something that the app has not seen before counts as the addition. */
export async function storeAddition({fileId, name, add, allIn}: Addition) {
  const held = getFileById(fileId);
  const known = held && allIn(held).map(({id}) => id);
  const isAdded = (file: NonRealmWorkspaceFile) => Boolean(known && allIn(file).some(({id}) => !known.includes(id)));
  const wish = `${fileId} ${name}`;
  if (inDoubt.has(wish)) {
    const file = await refreshWorkspaceFile(fileId);
    inDoubt.delete(wish);
    if (isAdded(file)) return file;
  }
  try {
    return await storeChange(fileId, add, (file, failure) => mayHaveSucceeded(failure) && isAdded(file));
  } catch (failure) {
    if (mayHaveSucceeded(failure)) inDoubt.add(wish);
    throw failure;
  }
}

/** For use after an error. If the project can't be loaded either, no second error replaces the first one. */
export const QUIETLY = {isQuiet: true};

/**
 * Tells the open screens that a file has changed. Without `news`, or with `QUIETLY`, an open project loads again from
 * the server. With other `news`, the app has already stored the change.
 */
export const announceFile = (news?: object) => void AppEventBus.asyncEmit(EVENT.WORKSPACE_FILE._UPDATED, news);

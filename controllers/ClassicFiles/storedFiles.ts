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

type Answer = RawRecord & {_id: string};

/** Files that may have changed without the app knowing how: they could not be read after an answer had got lost. */
const unseen = new Set<string>();

export function storeFile(response: Answer) {
  unseen.delete(response._id);
  return files.createOrUpdateEntityNew(response._id, response) as NonRealmWorkspaceFile;
}

export const refreshWorkspaceFile = async (fileId: string) =>
  storeFile(await WorkspaceFileService.getWorkspaceFile(fileId));

/** For whoever goes by what a file is already. */
export const knownFile = async (fileId: string) =>
  unseen.has(fileId) ? refreshWorkspaceFile(fileId) : getFileById(fileId);

/** So is refused what has been done already: the payment is paid, the item is gone. */
const DONE_ALREADY = [404, 409];

/**
 * Stores a file as the server answers a change of it. Where the answer got lost, then or at an earlier try, the file
 * itself tells whether the change has happened.
 */
export async function storeChange(
  fileId: string,
  change: () => Promise<Answer>,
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
  /** Tells this wish from others for the same file. */
  name: string;
  add(): Promise<Answer>;
  /** What a file holds of the wanted kind. */
  allIn(file: NonRealmWorkspaceFile): readonly {id: string}[];
}

/** Additions whose answer got lost, and which the member does not know to be there. */
const inDoubt = new Set<string>();

/** Adds to a file as often as it is asked for. After a lost answer that counts as added which the app has not seen yet. */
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

/** After a failure, whose notice has to stay: should the project not load either, nothing is said. */
export const QUIETLY = {isQuiet: true};

/** The open screens and lists read the file again. */
export const announceFile = (news?: object) => void AppEventBus.asyncEmit(EVENT.WORKSPACE_FILE._UPDATED, news);

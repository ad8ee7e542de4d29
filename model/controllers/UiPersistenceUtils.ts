import {when} from 'mobx';
import {LoadingStatus} from '@/constants/LoadingStatus';
import {Log} from '@/core/Log';
import {UserService} from '@/core/UserService';
import {rootStore} from '@/stores/rootStore';
import {UserStoreAccessors} from './UserStoreAccessors';

type UiPersistence = {key: string; value: Record<string, unknown>};
interface Change {
  key: string;
  fields: UiPersistence['value'];
  userId: string;
  /** When the server had saved the change, as a number from `nextMoment`. */
  writtenAt?: number;
}

const held = (): UiPersistence[] => rootStore.persistenceStore.getUIPersistence();
const isRecordHere = () => rootStore.persistenceStore.loadingStatus === LoadingStatus._IDLE;

/** Changes that the server hasn't saved yet, or that may be missing in a response that is still on its way. */
const changes = new Set<Change>();
const lastWrites = new Map<string, Promise<unknown>>();
let moments = 0;
/** When the data that is in memory now was requested. */
let heldSince = 0;

/** Returns a counter and not the time, because two events can happen within the same millisecond. */
function nextMoment() {
  moments += 1;
  return moments;
}

function withChange(entries: UiPersistence[], {key, fields}: Change): UiPersistence[] {
  const before = entries.find(entry => entry.key === key);
  return [...entries.filter(entry => entry !== before), {key, value: {...before?.value, ...fields}}];
}

/** UI settings that the server stores, so that the member has them on every device. The app reads them from memory. */
export const UiPersistenceUtils = {
  updateUiPersistence: (key: string, value: UiPersistence['value'], userId: string) =>
    UserService.updateUiPersistence(userId, {key, value}),

  nextMoment,

  /** Adds changes that the response can't contain yet. Ignores a response if newer data is in memory. */
  updateUiPersistenceInMemory(entries: UiPersistence[], userId?: string, askedAt = nextMoment()) {
    if (askedAt < heldSince) return;
    heldSince = askedAt;
    for (const change of changes) if (change.writtenAt && change.writtenAt < askedAt) changes.delete(change);
    const own = [...changes].filter(change => change.userId === userId);
    const filled = entries.filter(({value}) => value); // the server can return null
    rootStore.persistenceStore.setUIPersistence(own.reduce(withChange, filled));
  },

  getUIPersistenceValue: (key: string) => held().find(entry => entry.key === key),
  getLoadingStatus: () => rootStore.persistenceStore.loadingStatus,

  /**
   * Merges the fields into the entry in memory, so that the next change builds on this one. The server only accepts
   * complete entries, so the request waits for the member's record and for the previous request. Resolves when the
   * server has saved the entry, when that has failed, or when the member has signed out.
   */
  async createOrUpdateUIPersistence(key: string, fields: UiPersistence['value'], userId: string) {
    const change: Change = {key, fields, userId};
    changes.add(change);
    rootStore.persistenceStore.changeUIPersistence(withChange(held(), change));

    const {getConnectedUserId} = UserStoreAccessors;
    const member = getConnectedUserId();
    const isMemberHere = () => getConnectedUserId() === member;
    const wholeEntry = () => UiPersistenceUtils.getUIPersistenceValue(key)?.value ?? fields;
    const value = isRecordHere() ? wholeEntry() : when(() => isRecordHere() || !isMemberHere()).then(wholeEntry);

    const write = async (former?: Promise<unknown>) => {
      await former;
      const entry = await value;
      try {
        if (!isMemberHere()) throw new Error('The member has left');
        await UiPersistenceUtils.updateUiPersistence(key, entry, userId);
        change.writtenAt = nextMoment();
      } catch (error) {
        changes.delete(change);
        Log.error('error in updateUiPersistence', error);
      }
    };
    const written = write(lastWrites.get(key));
    lastWrites.set(key, written);
    await written;
  },
};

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
  /** The moment at which the server had it. */
  writtenAt?: number;
}

const held = (): UiPersistence[] => rootStore.persistenceStore.getUIPersistence();
const isRecordHere = () => rootStore.persistenceStore.loadingStatus === LoadingStatus._IDLE;

/** What the server does not know yet, or a record on its way may not. */
const changes = new Set<Change>();
/** By the key of the entry. */
const lastWrites = new Map<string, Promise<unknown>>();
let moments = 0;
/** When the record was asked for that is held. */
let heldSince = 0;

/** Moments are counted, as two of them may share a millisecond. */
function nextMoment() {
  moments += 1;
  return moments;
}

function withChange(entries: UiPersistence[], {key, fields}: Change): UiPersistence[] {
  const before = entries.find(entry => entry.key === key);
  return [...entries.filter(entry => entry !== before), {key, value: {...before?.value, ...fields}}];
}

/** Settings of the interface that follow the member from device to device. The server keeps them, memory answers. */
export const UiPersistenceUtils = {
  updateUiPersistence: (key: string, value: UiPersistence['value'], userId: string) =>
    UserService.updateUiPersistence(userId, {key, value}),

  nextMoment,

  /** A member's record has arrived. What it cannot know yet lies over it; one that a newer has overtaken says nothing. */
  updateUiPersistenceInMemory(entries: UiPersistence[], userId?: string, askedAt = nextMoment()) {
    if (askedAt < heldSince) return;
    heldSince = askedAt;
    for (const change of changes) if (change.writtenAt && change.writtenAt < askedAt) changes.delete(change);
    const own = [...changes].filter(change => change.userId === userId);
    const filled = entries.filter(({value}) => value); // the server may hold null
    rootStore.persistenceStore.setUIPersistence(own.reduce(withChange, filled));
  },

  getUIPersistenceValue: (key: string) => held().find(entry => entry.key === key),
  getLoadingStatus: () => rootStore.persistenceStore.loadingStatus,

  /**
   * Lays the fields over what is held, so that the next change starts from this one. The server takes an entry only
   * whole, so a write waits for the member's record and for the write before. Done when the server has it, or has
   * failed, or the member has left.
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

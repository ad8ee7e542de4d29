import {Log} from '@/core/Log';
import {UserService} from '@/core/UserService';
import {rootStore} from '@/stores/rootStore';

type UiPersistence = {key: string; value: Record<string, unknown>};
type Change = {key: string; fields: UiPersistence['value']; userId: string};

const held = (): UiPersistence[] => rootStore.persistenceStore.getUIPersistence();
const hold = (entries: UiPersistence[]) => rootStore.persistenceStore.setUIPersistence(entries);

/** What the server does not know yet. */
const unsent = new Set<Change>();
/** By the key of the entry. */
const lastWrites = new Map<string, Promise<unknown>>();

function withChange(entries: UiPersistence[], {key, fields}: Change): UiPersistence[] {
  const before = entries.find(entry => entry.key === key);
  return [...entries.filter(entry => entry !== before), {key, value: {...before?.value, ...fields}}];
}

/** Settings of the interface that follow the member from device to device. The server keeps them, memory answers. */
export const UiPersistenceUtils = {
  updateUiPersistence: (key: string, value: UiPersistence['value'], userId: string) =>
    UserService.updateUiPersistence(userId, {key, value}),

  /** A member's record has arrived. What is still on its way to the server lies over it. */
  updateUiPersistenceInMemory(entries: UiPersistence[], userId?: string) {
    hold([...unsent].filter(change => change.userId === userId).reduce(withChange, entries));
  },

  getUIPersistenceValue: (key: string) => held().find(entry => entry.key === key),
  getLoadingStatus: () => rootStore.persistenceStore.loadingStatus,

  /**
   * Lays the fields over what is held, so that the next change starts from this one. The server takes an entry only
   * whole, so each write waits for the one before. Done when the server has it, or has failed.
   */
  async createOrUpdateUIPersistence(key: string, fields: UiPersistence['value'], userId: string) {
    const change = {key, fields, userId};
    unsent.add(change);
    hold(withChange(held(), change));
    const value = UiPersistenceUtils.getUIPersistenceValue(key)?.value ?? fields;

    const write = async (former?: Promise<unknown>) => {
      await former;
      try {
        await UiPersistenceUtils.updateUiPersistence(key, value, userId);
      } catch (error) {
        Log.error('error in updateUiPersistence', error);
      }
      unsent.delete(change);
    };
    const written = write(lastWrites.get(key));
    lastWrites.set(key, written);
    await written;
  },
};

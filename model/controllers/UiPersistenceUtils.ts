import {Log} from '@/core/Log';
import {UserService} from '@/core/UserService';
import {rootStore} from '@/stores/rootStore';

type UiPersistence = {key: string; value: Record<string, unknown>};

const held = (): UiPersistence[] => rootStore.persistenceStore.getUIPersistence();

/** Settings of the interface that follow the member from device to device. The server keeps them, memory answers. */
export const UiPersistenceUtils = {
  updateUiPersistence: (key: string, value: UiPersistence['value'], userId: string) =>
    UserService.updateUiPersistence(userId, {key, value}),

  updateUiPersistenceInMemory(entries: UiPersistence[]) {
    rootStore.persistenceStore.setUIPersistence(entries);
  },

  getUIPersistenceValue: (key: string) => held().find(entry => entry.key === key),
  getLoadingStatus: () => rootStore.persistenceStore.loadingStatus,

  /** Lays the fields over what is held, so that the next change starts from this one. */
  createOrUpdateUIPersistence(key: string, fields: UiPersistence['value'], userId: string) {
    const value = {...UiPersistenceUtils.getUIPersistenceValue(key)?.value, ...fields};
    const others = held().filter(entry => entry.key !== key);
    UiPersistenceUtils.updateUiPersistenceInMemory([...others, {key, value}]);
    UiPersistenceUtils.updateUiPersistence(key, value, userId).catch(error =>
      Log.error('error in updateUiPersistence', error),
    );
  },
};

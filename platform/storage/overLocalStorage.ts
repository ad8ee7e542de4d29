import {inMemory} from './inMemory';
import type {KeyValueStorage} from './types';

/** If the device's storage can't be used, the app keeps its data in memory until it ends. */
export function overLocalStorage(open: () => Storage): KeyValueStorage {
  try {
    open().getItem('');
  } catch {
    return inMemory();
  }
  return {
    getItem: key => open().getItem(key),
    setItem: (key, value) => open().setItem(key, value),
    removeItem: key => open().removeItem(key),
    getAllKeys() {
      const entries = open();
      return Array.from({length: entries.length}, (_, index) => entries.key(index) as string);
    },
    clear: () => open().clear(),
  };
}

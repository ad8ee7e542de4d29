import type {KeyValueStorage} from './types';

export const overLocalStorage = (open: () => Storage): KeyValueStorage => ({
  getItem: key => open().getItem(key),
  setItem: (key, value) => open().setItem(key, value),
  removeItem: key => open().removeItem(key),
  getAllKeys() {
    const entries = open();
    return Array.from({length: entries.length}, (_, index) => entries.key(index) as string);
  },
  clear: () => open().clear(),
});

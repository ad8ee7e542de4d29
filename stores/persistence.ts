import {reaction, runInAction} from 'mobx';
import {storage} from '@/platform/storage';
import type {KeptFields} from './kept';

type Fields = Record<string, unknown>;

const keptFields = (store: object) => (store.constructor as {kept?: KeptFields}).kept ?? {};

const snapshotOf = (store: object) =>
  JSON.stringify(Object.fromEntries(Object.keys(keptFields(store)).map(name => [name, (store as Fields)[name]])));

const saved = new WeakSet<object>();

/** Writes the store's snapshot whenever a kept field has changed, once for each action. */
function keepSaved(key: string, store: object) {
  if (saved.has(store)) return;
  saved.add(store);
  reaction(
    () => snapshotOf(store),
    snapshot => {
      try {
        storage.setItem(key, snapshot);
      } catch {
        // A full storage keeps the last snapshot; the next change tries again.
      }
    },
  );
}

/** Brings back what the store held when the app last ran, and saves it from now on. Throws when that cannot be read. */
export function hydrate(key: string, store: object) {
  keepSaved(key, store);
  const text = storage.getItem(key);
  const snapshot: unknown = text && JSON.parse(text);
  if (!snapshot || typeof snapshot !== 'object' || Array.isArray(snapshot)) return;

  runInAction(() => {
    for (const [name, restore] of Object.entries(keptFields(store))) {
      if (name in snapshot) (store as Fields)[name] = restore((snapshot as Fields)[name]);
    }
  });
}

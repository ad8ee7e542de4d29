import {reaction, runInAction} from 'mobx';
import {isRecord} from '@/core/isRecord';
import {storage} from '@/platform/storage';

/** Names of the fields that outlive the process. A store holds them in its static `kept`. */
export type Kept<Store> = readonly (keyof Store & string)[];

type Fields = Record<string, unknown>;

const restored = new WeakSet<object>();

const keptOf = (store: object) => (store.constructor as {kept?: readonly string[]}).kept ?? [];

const shapeOf = (value: unknown) => Object.prototype.toString.call(value);

/** What an older version or a damaged storage left in another shape than the store works with must not get in. */
const fits = (held: unknown, value: unknown) => held === null || held === undefined || shapeOf(held) === shapeOf(value);

/**
 * Brings back what the store held when the app last ran, and saves it from now on: once for each action that changes
 * a kept field. Throws when something could not be read; the rest is back, and saving has begun, all the same.
 */
export function hydrate(key: string, store: object) {
  if (restored.has(store)) return;
  restored.add(store);
  try {
    restore(store as Fields, JSON.parse(storage.getItem(key) ?? 'null'));
  } finally {
    keepSaved(key, store as Fields);
  }
}

function restore(store: Fields, snapshot: unknown) {
  if (!isRecord(snapshot)) return;
  const stored = keptOf(store).filter(name => name in snapshot);
  const sound = stored.filter(name => fits(store[name], snapshot[name]));

  runInAction(() => {
    for (const name of sound) store[name] = snapshot[name];
  });
  if (sound.length < stored.length) throw new Error('a field has another shape');
}

function keepSaved(key: string, store: Fields) {
  reaction(
    () => JSON.stringify(Object.fromEntries(keptOf(store).map(name => [name, store[name]]))),
    snapshot => {
      try {
        storage.setItem(key, snapshot);
      } catch {
        // A full storage keeps the last snapshot; the next change tries again.
      }
    },
    // After the wipe at a logout the same values have to be written again.
    {equals: () => false},
  );
}

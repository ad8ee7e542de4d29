import {reaction, runInAction, untracked} from 'mobx';
import {isRecord} from '@/core/isRecord';
import {storage} from '@/platform/storage';
import {reset} from './reset';

/** A store lists them in its static property `kept`. */
export type Kept<Store> = readonly (keyof Store & string)[];

type Fields = Record<string, unknown>;

const restored = new WeakSet<object>();
/** The store that is taking over what another tab has saved. It isn't saved again in this tab. */
let follower: object | undefined;

const keptOf = (store: object) => (store.constructor as {kept?: readonly string[]}).kept ?? [];

const shapeOf = (value: unknown) => Object.prototype.toString.call(value);

/** Older versions or damaged storage may have left values of other types. */
const fits = (held: unknown, value: unknown) => held === null || held === undefined || shapeOf(held) === shapeOf(value);

/**
 * Restores the values that the store had when the app last ran. From now on, saves the store after each action that
 * changes a field in `kept`. If a value can't be read, the function throws an error, but restores the other values and
 * starts saving anyway.
 */
export function hydrate(key: string, store: object) {
  if (restored.has(store)) return;
  restored.add(store);
  // Without `untracked`, the screen that first uses the store would render again when any of these fields changes.
  untracked(() => {
    try {
      restore(store as Fields, JSON.parse(storage.getItem(key) ?? 'null'));
    } finally {
      keepSaved(key, store as Fields);
    }
  });
}

/** Restores the values of an earlier snapshot in a store that is already in use. */
export const bringBack = (snapshot: string, store: object) => restore(store as Fields, JSON.parse(snapshot));

/** The values aren't saved again here, because this could overwrite newer values of the other tab. */
export function reloadFromStorage(key: string, store: object) {
  const snapshot: unknown = JSON.parse(storage.getItem(key) ?? 'null');
  follower = store;
  try {
    runInAction(() => {
      reset(store);
      restore(store as Fields, snapshot);
    });
  } finally {
    follower = undefined;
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
  const takeSnapshot = () => JSON.stringify(Object.fromEntries(keptOf(store).map(name => [name, store[name]])));
  const first = takeSnapshot();
  reaction(
    takeSnapshot,
    (snapshot, before) => {
      if (follower === store) return;
      // If the store is created inside an action, this runs after the action, and the store may already have changed.
      if (before !== undefined || snapshot !== first) save(key, snapshot);
    },
    // A logout clears the storage. The same values must be written again afterwards, so no snapshot counts as equal.
    {fireImmediately: true, equals: () => false},
  );
}

function save(key: string, snapshot: string) {
  try {
    storage.setItem(key, snapshot);
  } catch {
    // If the storage is full, it keeps the last snapshot. The next change tries again.
  }
}

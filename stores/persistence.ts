import {reaction, runInAction, untracked} from 'mobx';
import {isRecord} from '@/core/isRecord';
import {storage} from '@/platform/storage';
import {reset} from './reset';

/** Names of the fields that outlive the process. A store holds them in its static `kept`. */
export type Kept<Store> = readonly (keyof Store & string)[];

type Fields = Record<string, unknown>;

const restored = new WeakSet<object>();
/** The store that takes over what another tab has saved. */
let follower: object | undefined;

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
  // The screen that asked for the store must not redraw for every field that is read here.
  untracked(() => {
    try {
      restore(store as Fields, JSON.parse(storage.getItem(key) ?? 'null'));
    } finally {
      keepSaved(key, store as Fields);
    }
  });
}

/** Gives a store in use what an earlier snapshot of it holds. */
export const bringBack = (snapshot: string, store: object) => restore(store as Fields, JSON.parse(snapshot));

/**
 * Gives a store in use what another tab has saved of it, and nothing else. It is not saved again here: the other tab may
 * have gone on since, and would be set back.
 */
export function readAnew(key: string, store: object) {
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
      // A store that is made within an action is looked at only after it, and may have changed by then.
      if (before !== undefined || snapshot !== first) save(key, snapshot);
    },
    // After the wipe at a logout the same values have to be written again.
    {fireImmediately: true, equals: () => false},
  );
}

function save(key: string, snapshot: string) {
  try {
    storage.setItem(key, snapshot);
  } catch {
    // A full storage keeps the last snapshot; the next change tries again.
  }
}

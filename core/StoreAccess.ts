import type {RootStore} from '@/stores/rootStore';

let rootStore: RootStore | undefined;
const waiting = new Set<(stores: RootStore) => void>();

/**
 * Gives `core/` access to the stores without importing them. They load with the first code that needs them. Until then,
 * nobody counts as signed in.
 */
export const StoreAccess = {
  set(stores: RootStore) {
    rootStore = stores;
    for (const tell of waiting) tell(stores);
    waiting.clear();
  },

  get: () => rootStore,

  /** Calls `tell` with the stores: now if they are loaded, or else as soon as they are, before other code uses them. */
  whenThere(tell: (stores: RootStore) => void) {
    if (rootStore) tell(rootStore);
    else waiting.add(tell);
  },

  /** Calls `tell` with a value of the stores, and again after each change. Returns a function that stops this. */
  follow<Value>(read: (stores: RootStore) => Value, tell: (value: Value) => void) {
    const start = (stores: RootStore) => {
      stop = stores.follow(read, tell);
    };
    let stop = (): void => {
      waiting.delete(start);
    };
    StoreAccess.whenThere(start);
    return () => stop();
  },

  member: () => (rootStore?.userStore.id ? rootStore.userStore : undefined),
};

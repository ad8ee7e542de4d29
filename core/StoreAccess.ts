import type {RootStore} from '@/stores/rootStore';

let rootStore: RootStore | undefined;
const waiting = new Set<(stores: RootStore) => void>();

/**
 * The stores stand above core, and load with the first thing that needs them: a visitor's first screen does without.
 * Until they are there, nobody is signed in.
 */
export const StoreAccess = {
  set(stores: RootStore) {
    rootStore = stores;
    for (const tell of waiting) tell(stores);
    waiting.clear();
  },

  get: () => rootStore,

  /** At once, or before anybody else gets to use them. */
  whenThere(tell: (stores: RootStore) => void) {
    if (rootStore) tell(rootStore);
    else waiting.add(tell);
  },

  /** Tells a value of theirs, and every later one. Answers how to stop. */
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

  /** Who is signed in. */
  member: () => (rootStore?.userStore.id ? rootStore.userStore : undefined),
};

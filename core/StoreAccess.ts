import type {RootStore} from '@/stores/rootStore';

let rootStore: RootStore | undefined;

/** The stores stand above core, so start-up hands them over. Until then, as in a test without them, nobody is signed in. */
export const StoreAccess = {
  set(stores: RootStore) {
    rootStore = stores;
  },

  get: () => rootStore,

  /** Who is signed in. */
  member: () => (rootStore?.userStore.id ? rootStore.userStore : undefined),
};

const emptiers = new Set<() => void>();

/** For data of the signed-in member outside of the stores and entities. Each feature adds its own caches. */
export const sessionCaches = {
  add(empty: () => void) {
    emptiers.add(empty);
  },
  emptyAll() {
    for (const empty of emptiers) empty();
  },
};

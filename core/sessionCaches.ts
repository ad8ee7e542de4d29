const emptiers = new Set<() => void>();

/**
 * The caches in which features keep data of the signed-in member, outside of the stores and entities. Each feature adds
 * its own when it loads.
 */
export const sessionCaches = {
  add(empty: () => void) {
    emptiers.add(empty);
  },
  emptyAll() {
    for (const empty of emptiers) empty();
  },
};

const emptiers = new Set<() => void>();

/** What features hold of the signed-in member beyond the stores and the records. Each joins when it loads. */
export const sessionCaches = {
  add(empty: () => void) {
    emptiers.add(empty);
  },
  emptyAll() {
    for (const empty of emptiers) empty();
  },
};

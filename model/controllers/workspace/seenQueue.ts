/** Separate from `seenMarks`, so that a logout can clear it without loading that code. */
export const seenQueue = {
  pendingSeenFeedItems: new Map<string, string[]>(),
  pendingSeenFeedItemsCallback: undefined as ReturnType<typeof setTimeout> | undefined,

  /** Called when the member signs out or switches the company. The items then aren't marked as seen. */
  resetLocalCache() {
    clearTimeout(seenQueue.pendingSeenFeedItemsCallback);
    seenQueue.pendingSeenFeedItems.clear();
  },
};

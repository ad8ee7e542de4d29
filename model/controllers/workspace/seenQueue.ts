/** What the member has seen and the server does not know yet: ids of feed items by project. Light, for start-up clears it. */
export const seenQueue = {
  pendingSeenFeedItems: new Map<string, string[]>(),
  pendingSeenFeedItemsCallback: undefined as ReturnType<typeof setTimeout> | undefined,

  /** When the member leaves or changes the business, the marks are dropped. */
  resetLocalCache() {
    clearTimeout(seenQueue.pendingSeenFeedItemsCallback);
    seenQueue.pendingSeenFeedItems.clear();
  },
};

const KEY = `entries ${location.pathname}${location.search}`;

/**
 * Keeps what was filled in and not sent yet as long as the tab is open, because phones unload pages in the background.
 */
export function keepEntries(entries: object) {
  try {
    sessionStorage.setItem(KEY, JSON.stringify(entries));
  } catch {
    // The page also works in a browser that stores nothing.
  }
}

export function keptEntries<Entries extends object>(): Partial<Entries> {
  try {
    return JSON.parse(sessionStorage.getItem(KEY) ?? '{}');
  } catch {
    return {};
  }
}

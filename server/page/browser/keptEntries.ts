const KEY = `entries ${location.pathname}${location.search}`;

/** Phones unload pages in the background, so what was filled in is kept as long as the tab is open. */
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

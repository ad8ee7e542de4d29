const KEY = `entries ${location.pathname}${location.search}`;

/** Phones drop a page that nobody looks at. What was filled in and not sent yet outlives that, as long as the tab does. */
export function keepEntries(entries: object) {
  try {
    sessionStorage.setItem(KEY, JSON.stringify(entries));
  } catch {
    // A browser that stores nothing shows the page all the same.
  }
}

export function keptEntries<Entries extends object>(): Partial<Entries> {
  try {
    return JSON.parse(sessionStorage.getItem(KEY) ?? '{}');
  } catch {
    return {};
  }
}

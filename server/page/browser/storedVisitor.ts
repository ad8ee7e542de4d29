const KEY = `visitor ${location.pathname}`;

/** When clients open this file again in a new tab, their name is already selected, and they only have to confirm it. */
export function storeVisitor(id: string) {
  try {
    localStorage.setItem(KEY, id);
  } catch {
    // In a new tab, no name is selected.
  }
}

export function storedVisitor() {
  try {
    return localStorage.getItem(KEY);
  } catch {
    return null;
  }
}

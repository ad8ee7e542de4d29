const KEY = `visitor ${location.pathname}`;

/** When clients open this file again in a new tab, their name is already selected, and they only have to confirm it. */
export function storeVisitor(id: string) {
  try {
    localStorage.setItem(KEY, id);
  } catch {
    // The name can't be stored, so no name is selected in a new tab.
  }
}

export function storedVisitor() {
  try {
    return localStorage.getItem(KEY);
  } catch {
    return null;
  }
}

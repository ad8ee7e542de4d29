const KEY = `visitor ${location.pathname}`;

/** Clients who open this file again in a new tab don't have to select their name again. */
export function storeVisitor(id: string) {
  try {
    localStorage.setItem(KEY, id);
  } catch {
    // A new tab asks for the name again.
  }
}

export function storedVisitor() {
  try {
    return localStorage.getItem(KEY);
  } catch {
    return null;
  }
}

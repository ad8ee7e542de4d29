/** Two lists of the same records in the same order: nothing to redraw. */
export const haveSameItems = (a: unknown, b: unknown) =>
  Array.isArray(a) && Array.isArray(b) && a.length === b.length && a.every((item, index) => item === b[index]);

let count = 0;

/** For React and all bookkeeping. Ids come back, keys never do. */
export const newKey = () => String(++count);

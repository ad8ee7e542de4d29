let count = 0;

/** A new screen can have the id of an old one, but never its key. */
export const newKey = () => String(++count);

/**
 * Does nothing, but lets shared code call it in Node.
 */
export function ignoreDoubleTaps() {}

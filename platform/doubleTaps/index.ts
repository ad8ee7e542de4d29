/** Phones need no listener: the view around the whole app calls `isStray` for each touch. */
export function ignoreDoubleTaps() {}

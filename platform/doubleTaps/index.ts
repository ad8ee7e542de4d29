/** On a phone the view around everything asks `isStray` of each touch. */
export function ignoreDoubleTaps() {}

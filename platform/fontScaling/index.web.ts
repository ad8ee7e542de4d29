/** A browser scales the whole page. */
export function disableFontScaling() {}

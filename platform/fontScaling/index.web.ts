/** Browsers zoom the whole page, and not only its texts. */
export function disableFontScaling() {}

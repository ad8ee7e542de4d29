/** Whether a page can be asked for with headers of the app's own. A browser's frame cannot; there a cookie does it. */
export const SENDS_HEADERS = true;

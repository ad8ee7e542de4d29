/** Whether a page can be asked for with headers of the app's own. A browser's frame cannot; there a cookie does it. */
export const SENDS_HEADERS = true;
/** Whether pages of any address can be shown. Many refuse to stand in a browser's frame. */
export const SHOWS_ANY_PAGE = true;

/**
 * Whether the app can add its own headers when it loads a page. In a browser's iframe it can't, and uses a cookie
 * instead.
 */
export const SENDS_HEADERS = true;
/** Whether the app can show the pages of all sites. Many sites don't allow browsers to show them in an iframe. */
export const SHOWS_ANY_PAGE = true;

/** Whether the app can add headers when it loads a page. In a browser's iframe it can't, and uses a cookie. */
export const SENDS_HEADERS = true;
/** Many sites don't allow browsers to show them in an iframe. */
export const SHOWS_ANY_PAGE = true;

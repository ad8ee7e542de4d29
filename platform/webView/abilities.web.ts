/**
 * An iframe takes no extra headers, and sites can refuse it.
 */
export const SENDS_HEADERS = false;
export const SHOWS_ANY_PAGE = false;

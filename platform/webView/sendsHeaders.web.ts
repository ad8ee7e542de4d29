/**
 * Iframes can't send the app's own headers with their request.
 */
export const SENDS_HEADERS = false;

/**
 * Error name for an unauthorised call; code that compares against it needs the exact spelling and
 * case.
 */
export const API_ERROR_UNAUTHORIZED_CALL = 'QNUnauthorizedError';

/**
 * Error name for a call made with the wrong API version, kept distinct from the unauthorised one
 * so the two can be handled differently.
 */
export const API_ERROR_WRONG_API_VERSION = 'QNWrongAPIVersionError';

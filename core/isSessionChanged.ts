import {OUTDATED, type RequestError} from './RequestError';

/**
 * Whether the request failed because the member has signed out or switched the company. Nobody needs its result any
 * more.
 */
export const isSessionChanged = (failure: unknown) => (failure as RequestError | undefined)?.details === OUTDATED;

import {OUTDATED, type RequestError} from './RequestError';

/** Whether the member has signed out or switched the company. Nobody needs the request's result any more. */
export const isSessionChanged = (failure: unknown) => (failure as RequestError | undefined)?.details === OUTDATED;

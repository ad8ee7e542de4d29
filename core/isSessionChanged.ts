import {OUTDATED, type RequestError} from './RequestError';

/** Whether the answer came after the member had left or changed the business: nobody waits for it any more. */
export const isSessionChanged = (failure: unknown) => (failure as RequestError | undefined)?.details === OUTDATED;

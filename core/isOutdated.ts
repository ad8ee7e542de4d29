import {OUTDATED, type RequestFailure} from './RequestFailure';

/** Whether the answer came after the member had left or changed the business: nobody waits for it any more. */
export const isOutdated = (failure: unknown) => (failure as RequestFailure | undefined)?.details === OUTDATED;

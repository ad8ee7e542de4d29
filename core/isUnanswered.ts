import {isOutdated} from './isOutdated';
import {type RequestFailure, refusalDetails} from './RequestFailure';

/**
 * Whether the server may have done what a failed call asked for. A refusal says that it has not; silence, or a server
 * in trouble, says nothing.
 */
export const isUnanswered = (failure: unknown) =>
  Boolean((failure as RequestFailure | undefined)?.error) &&
  !isOutdated(failure) &&
  (refusalDetails(failure).code ?? 500) >= 500;

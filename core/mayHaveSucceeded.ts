import {isSessionChanged} from './isSessionChanged';
import {errorDetails, type RequestError} from './RequestError';

/**
 * Whether the server may have done what a failed call asked for. A refusal says that it has not; silence, or a server
 * in trouble, says nothing.
 */
export const mayHaveSucceeded = (failure: unknown) =>
  Boolean((failure as RequestError | undefined)?.error) &&
  !isSessionChanged(failure) &&
  (errorDetails(failure).code ?? 500) >= 500;

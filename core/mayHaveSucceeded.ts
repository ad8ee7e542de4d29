import {isSessionChanged} from './isSessionChanged';
import {errorDetails, type RequestError} from './RequestError';

/**
 * Whether the server may have carried out a failed request. This is possible after a server error, or if there was no
 * response. If the server has rejected the request, it hasn't carried it out.
 */
export const mayHaveSucceeded = (failure: unknown) =>
  Boolean((failure as RequestError | undefined)?.error) &&
  !isSessionChanged(failure) &&
  (errorDetails(failure).code ?? 500) >= 500;

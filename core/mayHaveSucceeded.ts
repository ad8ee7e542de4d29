import {isSessionChanged} from './isSessionChanged';
import {errorDetails, type RequestError} from './RequestError';

/** Whether the server may have carried out the request: after a server error, or if there was no response. */
export const mayHaveSucceeded = (failure: unknown) =>
  Boolean((failure as RequestError | undefined)?.error) &&
  !isSessionChanged(failure) &&
  (errorDetails(failure).code ?? 500) >= 500;

import {API_ERROR_UNAUTHORIZED_CALL} from '@/constants/AppConstants/API_ERROR_UNAUTHORIZED_CALL';
import {errorDetails, errorStatus} from './RequestError';

/** After a connection problem or a server error, the member stays signed in, and the app can try again. */
export function isSessionExpired(failure: unknown) {
  const code = errorStatus(failure);
  return errorDetails(failure).type === API_ERROR_UNAUTHORIZED_CALL || code === 401 || code === 404;
}

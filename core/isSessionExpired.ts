import {API_ERROR_UNAUTHORIZED_CALL} from '@/constants/AppConstants/API_ERROR_UNAUTHORIZED_CALL';
import {errorDetails, errorStatus} from './RequestError';

/**
 * Whether a failed handshake means that the session has ended.
 * No connection, a dropped transfer or a server in trouble leave the member signed in: try again.
 */
export function isSessionExpired(failure: unknown) {
  const code = errorStatus(failure);
  return errorDetails(failure).type === API_ERROR_UNAUTHORIZED_CALL || code === 401 || code === 404;
}

import {API_ERROR_UNAUTHORIZED_CALL} from '@/constants/AppConstants/API_ERROR_UNAUTHORIZED_CALL';
import {refusalCode, refusalDetails} from './RequestFailure';

/**
 * Whether a failed handshake means that the session has ended.
 * No connection, a dropped transfer or a server in trouble leave the member signed in: try again.
 */
export function isSessionRefused(failure: unknown) {
  const code = refusalCode(failure);
  return refusalDetails(failure).type === API_ERROR_UNAUTHORIZED_CALL || code === 401 || code === 404;
}

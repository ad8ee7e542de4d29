import {isRecord} from './isRecord';

/** What the server, or the client in its place, says about a refused request. */
export type ErrorDetails = {
  code?: number;
  type?: string;
  message?: string | {error_message: string};
  errorData?: unknown;
};

/**
 * What every failed REST call rejects with.
 * `error` 1000: the server speaks a new API version (only `request` shows it). 1001: everything else, told in `details`.
 * Neither: signed-in calls are paused, because the session has just been refused.
 */
export type RequestError = {error?: number; details?: unknown};

/** The details of a call whose end came after the member had left or changed the business. */
export const OUTDATED = 'user or company have changed';

/** The server's words about a failure; nothing when the failure did not come from the server. */
export function errorDetails(failure: unknown): ErrorDetails {
  const details = (failure as RequestError | undefined)?.details;
  return typeof details === 'object' && details !== null && !(details instanceof Error) ? details : {};
}

/**
 * The status by which the API itself has refused. The page of a gateway that answers in its place says nothing about a
 * record, a password or a session, whatever its status.
 */
export function errorStatus(failure: unknown) {
  const {code, message} = errorDetails(failure);
  return isRecord(message) ? undefined : code;
}

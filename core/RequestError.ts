import {isRecord} from './isRecord';

/** The details of a failed request, from the server or from the client itself. */
export type ErrorDetails = {
  code?: number;
  type?: string;
  message?: string | {error_message: string};
  errorData?: unknown;
};

/**
 * Failed REST requests reject with this. `error` is 1000 if the API has a new version (only `request` rejects with it),
 * and 1001 for everything else, with the reason in `details`. Without `error`, the request wasn't sent, because the
 * session has just ended or the member has switched the company.
 */
export type RequestError = {error?: number; details?: unknown};

/** The `details` of a request during which the member has signed out or switched the company. */
export const OUTDATED = 'user or company have changed';

/** The server's details about a failure, or an empty object if the failure didn't come from the server. */
export function errorDetails(failure: unknown): ErrorDetails {
  const details = (failure as RequestError | undefined)?.details;
  return typeof details === 'object' && details !== null && !(details instanceof Error) ? details : {};
}

/** Undefined for the HTML page of a gateway: its status says nothing about a record, a password or a session. */
export function errorStatus(failure: unknown) {
  const {code, message} = errorDetails(failure);
  return isRecord(message) ? undefined : code;
}

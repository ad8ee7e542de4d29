/**
 * Defines the error that ends a request with a chosen status, and short functions for the common
 * cases. Code throws it from any depth, and errorResponse sends its type, message and data as
 * JSON.
 */
type Status = 400 | 401 | 403 | 404 | 409 | 410 | 413 | 429 | 500;

/** An error response. Some screens show its message, so write it for members. */
export class HttpError extends Error {
  constructor(
    readonly status: Status,
    readonly type: string,
    message: string,
    readonly data?: object,
  ) {
    super(message);
  }
}

export const badRequest = (message: string) => new HttpError(400, 'QNBadRequestError', message);
export const unauthorized = () => new HttpError(401, 'QNUnauthorizedError', 'Please log in again.');
export const forbidden = (message = 'You are not allowed to do this.') =>
  new HttpError(403, 'QNForbiddenError', message);
export const tooLarge = (message = 'This is too large to be sent.') => new HttpError(413, 'QNTooLargeError', message);
/**
 * The argument begins the sentence: "This task" gives "This task could not be found."
 */
export const notFound = (what = 'This') => new HttpError(404, 'QNNotFoundError', `${what} could not be found.`);
export const conflict = (message: string) => new HttpError(409, 'QNConflictError', message);

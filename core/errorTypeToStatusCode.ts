import {ErrorType} from './ErrorType';

const CODES: Record<string, number> = {
  [ErrorType.GRAPH_QL_ERROR]: 5,
  [ErrorType.BAD_REQUEST]: 400,
  [ErrorType.UNAUTHORIZED]: 401,
  [ErrorType.FORBIDDEN]: 403,
  [ErrorType.NOT_FOUND]: 404,
  [ErrorType.CONFLICT]: 409,
  [ErrorType.UNKNOWN_CLIENT_ERROR]: 4,
  [ErrorType.SERVER_ERROR]: 500,
  [ErrorType.INTERNAL_CLIENT_ERROR]: 1,
};

/** The status code with which the monitoring counts a failed request to the finance API. */
export const errorTypeToStatusCode = (type: string) => CODES[type] ?? 0;

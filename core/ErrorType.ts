/**
 * Names the kinds of failure that a request can end in.
 */
export const ErrorType = {
  GRAPH_QL_ERROR: 'graphQLError',
  BAD_REQUEST: 'badRequest',
  UNAUTHORIZED: 'unauthorized',
  FORBIDDEN: 'forbidden',
  NOT_FOUND: 'notFound',
  CONFLICT: 'conflict',
  UNKNOWN_CLIENT_ERROR: 'unknownClientError',
  SERVER_ERROR: 'serverError',
  INTERNAL_CLIENT_ERROR: 'internalClientError',
  NO_NETWORK: 'noNetwork',
} as const;

/**
 * Shares its name with the object, so one import serves as both value and type.
 */
export type ErrorType = (typeof ErrorType)[keyof typeof ErrorType];

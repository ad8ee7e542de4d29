/*
 * Sends GraphQL queries and mutations to one endpoint and returns the data of the reply or rejects
 * with a typed failure. `init` sets the endpoint and `cleanup` removes it; without one, a call
 * rejects before any request. `execute` does the work for both kinds and gives `restTransfer` a
 * reader that checks the reply and then the session.
 */
import type {DocumentNode} from '@0no-co/graphql.web';
import {HTTPMethods} from '@/constants/HTTPMethods';
import {createSessionCheck} from './createSessionCheck';
import {DatadogLogger} from './DatadogLogger';
import {ErrorType} from './ErrorType';
import {LocalConfigController} from './LocalConfigController';
import {Log} from './Log';
import {restTransfer} from './restTransfer';

export type GraphQLFailure = {type: ErrorType; error?: unknown};
type Kind = 'query' | 'mutation';

const KIND_OF_STATUS: Record<number, ErrorType> = {
  400: ErrorType.BAD_REQUEST,
  401: ErrorType.UNAUTHORIZED,
  403: ErrorType.FORBIDDEN,
  404: ErrorType.NOT_FOUND,
  409: ErrorType.CONFLICT,
};

let endpoint: string | undefined;

const trace = (...message: unknown[]) => LocalConfigController.logNetworkController(() => Log.log(...message));

/**
 * 404 has its own type, 418 becomes `UNKNOWN_CLIENT_ERROR` and 502 becomes `SERVER_ERROR`.
 * Statuses below 400 get here only if the response isn't ok, such as 304.
 */
function kindOf(status: number) {
  if (status >= 500) return ErrorType.SERVER_ERROR;
  if (status >= 400) return KIND_OF_STATUS[status] ?? ErrorType.UNKNOWN_CLIENT_ERROR;
  return ErrorType.INTERNAL_CLIENT_ERROR;
}

/**
 * Returns undefined instead of throwing, so that `read` can still use the raw text of an error
 * page.
 */
function parsed(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

async function read(response: Response) {
  const text = await response.text();
  const body = parsed(text);
  // The status is checked first, so an HTTP error keeps its type even if its body lists GraphQL
  // errors.
  if (!response.ok) throw {type: kindOf(response.status), error: body ?? text};
  // One error is enough to reject: the other errors and any partial data are dropped.
  if (body?.errors?.length) throw {type: ErrorType.GRAPH_QL_ERROR, error: body.errors[0]};
  // Catches a successful status with an empty body or with text that isn't JSON.
  if (!body) throw {type: ErrorType.INTERNAL_CLIENT_ERROR};
  return body.data;
}

/** After a logout or a switch of the company, the next member must not see the response. */
function readFor(isMemberHere: () => boolean) {
  return async (response: Response) => {
    const data = await read(response);
    if (!isMemberHere()) throw {type: ErrorType.INTERNAL_CLIENT_ERROR};
    return data;
  };
}

async function execute<Data>(kind: Kind, document: DocumentNode, variables?: object): Promise<Data> {
  if (!endpoint) {
    DatadogLogger.log(`GQL ${kind} failed - client not initialized`);
    throw {type: ErrorType.INTERNAL_CLIENT_ERROR};
  }
  trace(`Executing GQL ${kind}:\n`, document.definitions);

  const request = {
    method: HTTPMethods._POST,
    credentials: 'include' as const,
    headers: {Accept: 'application/json', 'Content-type': 'application/json'},
    // Sends the original text of the query. To create the text from the parsed query, the app would have to load more
    // of the GraphQL package.
    body: JSON.stringify({query: document.loc?.source.body, variables}),
  };
  try {
    // `createSessionCheck()` runs before the request is sent, so the check refers to the session
    // that asked, not to the one in which the response arrives.
    const data = await restTransfer(endpoint, request, readFor(createSessionCheck()));
    trace(`GQL ${kind} succeeded`);
    return data;
  } catch (error) {
    // Failures thrown by `read` already have a type and pass unchanged; an error without one, such
    // as a failed `fetch`, is reduced to the internal type.
    const failure = (error as GraphQLFailure).type ? error : {type: ErrorType.INTERNAL_CLIENT_ERROR};
    trace('Response error: ', failure);
    throw failure;
  }
}

/** The client of the finance API, which identifies the member by its own cookies. Rejects with a `GraphQLFailure`. */
export const GraphQLClient = {
  init(financeApiUrl: string) {
    endpoint = `${financeApiUrl}/api/graphql`;
  },

  cleanup() {
    // Stops new calls only. A request already sent keeps its endpoint, and the session check deals
    // with its response.
    endpoint = undefined;
  },

  executeQuery: <Data = unknown>(query: DocumentNode, variables?: object) => execute<Data>('query', query, variables),
  executeMutation: <Data = unknown>(mutation: DocumentNode, variables?: object) =>
    execute<Data>('mutation', mutation, variables),
};

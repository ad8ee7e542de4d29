import {HTTPMethods} from '@/constants/HTTPMethods';
import {Network} from '@/constants/Network';
import {NetworkController} from './NetworkController';
import type {RequestError} from './RequestError';

type Answer = Record<string, unknown>;

/** A network that answers in the server's place, such as a venue's before one signs in, does so with a page. */
const notFromServer: RequestError = {error: Network.NETWORK_PROBLEM, details: new Error('The answer is no record')};

const requestWith =
  (method: HTTPMethods) =>
  async <Result = Answer>(path: string, params?: object, arrayParams?: boolean): Promise<Result> => {
    const answer = await NetworkController.authenticatedRequest(`/api/v2/${path}`, method, params, arrayParams);
    if (typeof answer !== 'object') throw notFromServer;
    return answer as Result;
  };

/** The signed-in member's calls. The path begins after the version; ids go into it through `pathSegment`. */
export const api = {
  get: requestWith(HTTPMethods._GET),
  post: requestWith(HTTPMethods._POST),
  put: requestWith(HTTPMethods._PUT),
  delete: requestWith(HTTPMethods._DELETE),
};

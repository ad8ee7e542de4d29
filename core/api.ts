import {HTTPMethods} from '@/constants/HTTPMethods';
import {Network} from '@/constants/Network';
import {NetworkController} from './NetworkController';
import type {RequestError} from './RequestError';

type ResponseBody = Record<string, unknown>;

/** Until the member has signed in to a public Wi-Fi, it returns its own HTML page instead of the server's response. */
const notFromServer: RequestError = {
  error: Network.NETWORK_PROBLEM,
  details: new Error('The response is not an object'),
};

const requestWith =
  (method: HTTPMethods) =>
  async <Result = ResponseBody>(path: string, params?: object, arrayParams?: boolean): Promise<Result> => {
    const response = await NetworkController.authenticatedRequest(`/api/v2/${path}`, method, params, arrayParams);
    if (typeof response !== 'object') throw notFromServer;
    return response as Result;
  };

/** Sends requests of the signed-in member. The path begins after "/api/v2/". Use `pathSegment` for ids in the path. */
export const api = {
  get: requestWith(HTTPMethods._GET),
  post: requestWith(HTTPMethods._POST),
  put: requestWith(HTTPMethods._PUT),
  delete: requestWith(HTTPMethods._DELETE),
};

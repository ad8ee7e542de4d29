import {HTTPMethods} from '@/constants/HTTPMethods';
import {NetworkController} from './NetworkController';

type Answer = Record<string, unknown>;

const requestWith =
  (method: HTTPMethods) =>
  <Result = Answer>(path: string, params?: object, arrayParams?: boolean) =>
    NetworkController.authenticatedRequest<Result>(`/api/v2/${path}`, method, params, arrayParams);

/** The signed-in member's calls. The path begins after the version; ids go into it through `pathSegment`. */
export const api = {
  get: requestWith(HTTPMethods._GET),
  post: requestWith(HTTPMethods._POST),
  put: requestWith(HTTPMethods._PUT),
  delete: requestWith(HTTPMethods._DELETE),
};

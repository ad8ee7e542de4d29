import {API_ERROR_UNAUTHORIZED_CALL} from '@/constants/AppConstants/API_ERROR_UNAUTHORIZED_CALL';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Network} from '@/constants/Network';
import {ApiServer} from './ApiServer';
import {ApiVersionCode} from './ApiVersionCode';
import {AppEventBus} from './AppEventBus';
import {addQueryParams} from './addQueryParams';
import {LocalConfigController} from './LocalConfigController';
import {originOf} from './originOf';
import {errorDetails, type RequestError} from './RequestError';
import {fullUrl, isOwnUrl, NEW_API_VERSION, restCall} from './restCall';
import {SessionHeaders} from './SessionHeaders';
import type {Session} from './StoredSession';
import {userAgentFor} from './userAgentFor';
import {withInstance} from './withInstance';

const MAX_REPEATS = 3;
const PAUSE_IN_MS = 1500;

const failureWith = (details: unknown): RequestError => ({error: Network.NETWORK_PROBLEM, details});

/** `restCall` has stored the API's new version from the response, so the request can succeed now. */
async function repeatOnNewVersion<Result>(send: () => Promise<Result>, repeats = MAX_REPEATS): Promise<Result> {
  try {
    return await send();
  } catch (failure) {
    if ((failure as RequestError).error !== NEW_API_VERSION) throw failure;
    if (!repeats) throw failureWith('the server keeps changing its API version');
    return repeatOnNewVersion(send, repeats - 1);
  }
}

let isCheckForTOS = false;
let areCallsAllowed = true;
let pause: ReturnType<typeof setTimeout> | undefined;

function allowNetworkCalls() {
  areCallsAllowed = true;
}

function stopNetworkCalls() {
  areCallsAllowed = false;
  clearTimeout(pause);
  pause = setTimeout(allowNetworkCalls, PAUSE_IN_MS);
}

function checkTerms(headers: Headers) {
  LocalConfigController.checkStagingBranch(headers);
  if (!isCheckForTOS || headers.get('QN-TOS-Acceptance-Needed') !== 'true') return;
  isCheckForTOS = false;
  AppEventBus.syncEmit(EVENT.SETTINGS._CHECK_TOS);
}

/** Other requests that were sent at the same time get the same response, which is ignored. */
function endSession(url: string, method: string) {
  if (!areCallsAllowed) return;
  stopNetworkCalls();
  NetworkController.onUnauthorized({url, method});
}

async function request<Result = unknown>(
  path: string,
  method: string,
  params?: object,
  headers: Record<string, string> = {},
  arrayParams = false,
): Promise<Result> {
  try {
    return await restCall({path, method, params, headers, arrayParams, onAccepted: checkTerms});
  } catch (failure) {
    const isRefused = errorDetails(failure).type === API_ERROR_UNAUTHORIZED_CALL;
    if (isRefused && (await SessionHeaders.areCurrent(headers))) endSession(path, method);
    throw failure;
  }
}

/** The client of the server's REST API. Failed requests reject with a `RequestError`. */
export const NetworkController = withInstance({
  /** Ends the session on this device. Set when the app opens for a signed-in member. */
  onUnauthorized: (_call: {url: string; method: string}) => {},

  stopNetworkCalls,
  allowNetworkCalls,
  canMakeNetworkCalls: () => areCallsAllowed,

  setApiServer: ApiServer.choose,
  _getApiServer: ApiServer.id,

  request,
  get: <Result = unknown>(url: string) => request<Result>(url, 'GET'),

  async authenticatedRequest<Result = unknown>(
    path: string,
    method: string,
    params?: object,
    arrayParams = false,
  ): Promise<Result> {
    if (!isOwnUrl(fullUrl(path))) throw failureWith('address not allowed');

    return repeatOnNewVersion(async () => {
      if (!areCallsAllowed) throw {};
      // If the credentials can't be read, the request must fail here. Without them, the server would respond with
      // "unauthorized", and that would end a valid session.
      const headers = await SessionHeaders.fill().catch(error => Promise.reject(failureWith(error)));
      return request<Result>(path, method, params, headers, arrayParams);
    });
  },

  /** For a login that isn't complete yet. If it fails, the session of the signed-in member doesn't end. */
  requestAs<Result = unknown>(session: Session, path: string, method: string, params?: object) {
    return repeatOnNewVersion<Result>(async () =>
      restCall({path, method, params, headers: await SessionHeaders.headersFor(session)}),
    );
  },

  /** Requests a link only so that the server counts it as opened: sends no headers, and the response isn't read. */
  fetchWrapper: ({path, method}: {path: string; method: string}) => fetch(path, {method}),

  addQueryParams,
  getUserAgent: userAgentFor,

  removeAPIVersionCode: ApiVersionCode.forget,

  getHeaders: () => SessionHeaders.fill().catch(() => undefined),
  getHeadersSync: () => SessionHeaders.record,

  /** The first page of the persistent web view. */
  getDefaultSource: () => ({
    uri: `${ApiServer.webAppUrl()}/app/native`,
    headers: {[Network.QN_PLATFORM]: 'mobile', ...SessionHeaders.record},
  }),

  setIsCheckForTOS(isArmed: boolean) {
    isCheckForTOS = isArmed;
  },

  _getApiUrl: (path: string) => fullUrl(path).slice(0, -path.length),

  getFinanceApiUrl: ApiServer.financeUrl,
  getQNUrl: ApiServer.webAppUrl,
  getCurrEnvDescription: () => LocalConfigController.getCurrEnvDescription(ApiServer.id()),

  isSameDomain(url: string) {
    const origin = originOf(url);
    return !!origin && origin === originOf(ApiServer.webAppUrl());
  },
});

/*
 * Sends one request to a REST server and turns a failed transfer into a `RequestError`. The path
 * becomes a full URL, the member's context is added for own servers, and the parameters go into
 * the query or the body. `restTransfer` then sends it and hands the response to `read`, so reading
 * also falls under its time limit. The session check is created before sending, and is asked again
 * when the response arrives and when a failure is passed on.
 */
import {API_ERROR_WRONG_API_VERSION} from '@/constants/AppConstants/API_ERROR_WRONG_API_VERSION';
import {HTTPMethods} from '@/constants/HTTPMethods';
import {Network} from '@/constants/Network';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {IS_ANDROID} from '@/platform/device';
import {ApiServer} from './ApiServer';
import {ApiVersionCode} from './ApiVersionCode';
import {addQueryParams} from './addQueryParams';
import {createSessionCheck} from './createSessionCheck';
import {Globals} from './Globals';
import {LocalConfigController} from './LocalConfigController';
import {Log} from './Log';
import {originOf} from './originOf';
import {OUTDATED, type RequestError} from './RequestError';
import {readError, readResponse} from './readResponse';
import {restTransfer} from './restTransfer';
import {StoreAccess} from './StoreAccess';
import {userAgentFor} from './userAgentFor';

/**
 * Both the marker that `errorFrom` returns and the `error` that the caller of `restCall` gets.
 */
export const NEW_API_VERSION = 1000;

type RestCall = {
  path: string;
  method: string;
  params?: object;
  headers?: Record<string, string>;
  arrayParams?: boolean;
  /**
   * Called before the body is read, so it has already run if reading the body then fails.
   */
  onAccepted?: (headers: Headers) => void;
};

/** Whether the URL belongs to one of the app's own servers. No other server may get the member's credentials. */
export function isOwnUrl(address: string) {
  const own = [ApiServer.apiUrl(), ApiServer.webAppUrl(), ApiServer.financeUrl(), buildConfiguration.attentionUrl];
  const origin = originOf(address);
  // Without the first check, an address that can't be parsed would match an own address that can't
  // be parsed either, as both give undefined.
  return !!origin && own.some(ownAddress => originOf(ownAddress) === origin);
}

/**
 * Adds no slash between the server and the path.
 */
export const fullUrl = (path: string) => (/^https?:\/\//.test(path) ? path : ApiServer.apiUrl() + path);

function userAgent(): Record<string, string> {
  if (IS_ANDROID) return {'User-Agent': userAgentFor('Android')};
  return Globals.IS_PROD_ENV || Globals.IS_DEBUG ? {} : {'User-Agent': userAgentFor('iOS')};
}

function withContext({method, params}: RestCall, isOwn: boolean) {
  const {id, companyId} = StoreAccess.get()?.userStore ?? {};
  // The call's own parameters come last, so they can replace `ctxc` and `ctxu`.
  const inContext = isOwn && id && companyId ? {ctxc: companyId, ctxu: id, ...params} : params;
  // The time makes each GET URL different, so that no cache answers with an old response. HEAD
  // requests don't get it.
  return method === HTTPMethods._GET ? {...inContext, no_cache: Date.now()} : inContext;
}

/** Sends a request and reads its response. Rejects with a `RequestError`. */
export async function restCall<Result>(call: RestCall): Promise<Result> {
  const isMemberHere = createSessionCheck();
  const address = fullUrl(call.path);
  const params = withContext(call, isOwnUrl(address));
  const isInQuery = call.method === HTTPMethods._GET || call.method === HTTPMethods._HEAD;
  // The call's headers come last and replace a default one if the name is spelled the same way.
  const request = {
    method: call.method,
    headers: {
      ...userAgent(),
      Accept: 'application/json,text/plain,text/html,*/*',
      'Content-type': 'application/json',
      ...call.headers,
    },
    body: params && !isInQuery ? JSON.stringify(params) : undefined,
  };
  LocalConfigController.logNetworkController(() => Log.log('url is ', address));

  const read = async (response: Response) => {
    // Checked before `onAccepted`, so that headers meant for an earlier session aren't used in the
    // new one.
    if (!isMemberHere()) {
      Log.log('ignoring network response because user or company have changed after request started', call.path);
      void response.body?.cancel(); // the rest needn't be downloaded
      throw OUTDATED;
    }
    if (!response.ok) throw await errorFrom(response);
    call.onAccepted?.(response.headers);
    return (await readResponse(response)) as Result;
  };

  try {
    const target = params && isInQuery ? addQueryParams(params, !!call.arrayParams, address) : address;
    return await restTransfer(target, request, read);
  } catch (failure) {
    Log.log('error in call ', call.path);
    // The member may also have left while the body was being read or the connection failed. Then
    // even a real error is reported as `OUTDATED`.
    throw toRequestError(isMemberHere() ? failure : OUTDATED);
  }
}

async function errorFrom(response: Response) {
  const refusal = await readError(response);
  const {server_api_version} = (refusal.errorData ?? {}) as {server_api_version?: string | number};
  if (refusal.type !== API_ERROR_WRONG_API_VERSION || !server_api_version) return refusal;
  // Awaited, so that the new version has been learned before the caller hears of the failure and
  // perhaps tries again.
  await ApiVersionCode.learn(server_api_version);
  return NEW_API_VERSION;
}

/**
 * Apart from a new API version, every failure has the same `error`, even a refusal with status
 * 404. Only `details` tells them apart: the server's refusal, `OUTDATED` or the error thrown.
 */
const toRequestError = (failure: unknown): RequestError =>
  failure === NEW_API_VERSION ? {error: NEW_API_VERSION} : {error: Network.NETWORK_PROBLEM, details: failure};

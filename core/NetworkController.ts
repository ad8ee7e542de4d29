import {API_ERROR_UNAUTHORIZED_CALL} from '@/constants/AppConstants/API_ERROR_UNAUTHORIZED_CALL';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Network} from '@/constants/Network';
import {ApiServer} from './ApiServer';
import {AppEventBus} from './AppEventBus';
import {addQueryParams} from './addQueryParams';
import {LocalConfigController} from './LocalConfigController';
import {originOf} from './originOf';
import {type RequestFailure, refusalDetails} from './RequestFailure';
import {fullAddress, isOwnAddress, NEW_API_VERSION, restCall} from './restCall';
import {SessionHeaders} from './SessionHeaders';
import type {Session} from './StoredSession';
import {userAgentFor} from './userAgentFor';

const MOST_REPEATS = 3;
const PAUSE_IN_MS = 1500;

const failureWith = (details: unknown): RequestFailure => ({error: Network.NETWORK_PROBLEM, details});

/** A refusal that names a new API version has taught it to the client, so the same call can succeed now. */
async function repeatOnNewVersion<Answer>(send: () => Promise<Answer>, repeats = MOST_REPEATS): Promise<Answer> {
  try {
    return await send();
  } catch (failure) {
    if ((failure as RequestFailure).error !== NEW_API_VERSION) throw failure;
    if (!repeats) throw failureWith('the server keeps changing its API version');
    return repeatOnNewVersion(send, repeats - 1);
  }
}

/** The one client of the service's REST API. Every call that fails rejects with a `RequestFailure`. */
export class NetworkController {
  static IS_CHECK_FOR_TOS = false;
  static readonly instance = new NetworkController();

  _areCallsAllowed = true;
  private pause?: ReturnType<typeof setTimeout>;

  /** What ends the session on this device. Start-up hands it over. */
  onSessionRefused = (_call: {url: string; method: string}) => {};

  stopNetworkCalls() {
    this._areCallsAllowed = false;
    clearTimeout(this.pause);
    this.pause = setTimeout(() => this.allowNetworkCalls(), PAUSE_IN_MS);
  }

  allowNetworkCalls() {
    this._areCallsAllowed = true;
  }

  canMakeNetworkCalls() {
    return this._areCallsAllowed;
  }

  setApiServer = ApiServer.choose;
  _getApiServer = ApiServer.id;

  static async request<Answer = unknown>(
    path: string,
    method: string,
    params?: object,
    headers: Record<string, string> = {},
    arrayParams = false,
  ): Promise<Answer> {
    try {
      return await restCall({path, method, params, headers, arrayParams, onAccepted: NetworkController.checkTerms});
    } catch (failure) {
      const isRefused = refusalDetails(failure).type === API_ERROR_UNAUTHORIZED_CALL;
      if (isRefused && (await SessionHeaders.areCurrent(headers))) NetworkController.endSession(path, method);
      throw failure;
    }
  }

  static async authenticatedRequest<Answer = unknown>(
    path: string,
    method: string,
    params?: object,
    arrayParams = false,
  ): Promise<Answer> {
    if (!isOwnAddress(fullAddress(path))) throw failureWith('address not allowed');

    return repeatOnNewVersion(async () => {
      if (!NetworkController.instance.canMakeNetworkCalls()) throw {};
      // Credentials that cannot be read are no reason to call unsigned: the refusal would end a good session.
      const headers = await SessionHeaders.fill().catch(error => Promise.reject(failureWith(error)));
      return NetworkController.request(path, method, params, headers, arrayParams);
    });
  }

  /** A call of a login that is not accepted yet. Its refusal says nothing about the member who is signed in. */
  static requestAs<Answer = unknown>(session: Session, path: string, method: string, params?: object) {
    return repeatOnNewVersion<Answer>(async () =>
      restCall({path, method, params, headers: await SessionHeaders.headersFor(session)}),
    );
  }

  /** Only pings a link: nothing is added and nothing is read. */
  static fetchWrapper({path, method}: {path: string; method: string}) {
    return fetch(path, {method});
  }

  static addQueryParams = addQueryParams;
  static getUserAgent = userAgentFor;

  static getHeaders() {
    return SessionHeaders.fill().catch(() => undefined);
  }

  static getHeadersSync() {
    return SessionHeaders.record;
  }

  /** The first page of the persistent web view. */
  static getDefaultSource() {
    return {
      uri: `${NetworkController.getQNUrl()}/app/native`,
      headers: {[Network.QN_PLATFORM]: 'mobile', ...SessionHeaders.record},
    };
  }

  static setIsCheckForTOS(isArmed: boolean) {
    NetworkController.IS_CHECK_FOR_TOS = isArmed;
  }

  static _getApiUrl(path: string) {
    return fullAddress(path).slice(0, -path.length);
  }

  static getFinanceApiUrl = ApiServer.financeUrl;
  static getQNUrl = ApiServer.webAppUrl;

  static getCurrEnvDescription() {
    return LocalConfigController.getCurrEnvDescription(ApiServer.id());
  }

  static isSameDomain(url: string) {
    const origin = originOf(url);
    return !!origin && origin === originOf(NetworkController.getQNUrl());
  }

  private static checkTerms(headers: Headers) {
    LocalConfigController.instance.checkStagingBranch(headers);
    if (!NetworkController.IS_CHECK_FOR_TOS || headers.get('QN-TOS-Acceptance-Needed') !== 'true') return;
    NetworkController.IS_CHECK_FOR_TOS = false;
    AppEventBus.syncEmit(EVENT.SETTINGS._CHECK_TOS);
  }

  /** The first refusal ends the session; those that follow it within the pause are its echoes. */
  private static endSession(url: string, method: string) {
    const {instance} = NetworkController;
    if (!instance.canMakeNetworkCalls()) return;
    instance.stopNetworkCalls();
    instance.onSessionRefused({url, method});
  }
}

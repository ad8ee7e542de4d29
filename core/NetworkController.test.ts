/*
 * Runs `NetworkController` against a test server and checks what reaches that server and what
 * callers get back, above all when requests fail. `beforeEach` signs in, puts the ids into
 * `rootStore` and allows calls again. A test then queues the server's next answer, for example
 * with `failNext`, before it sends the request that receives it. Where the exact response or its
 * delay is the subject, `fetch` is replaced instead.
 */
import {afterAll, beforeAll, beforeEach, describe, expect, test, vi} from 'vitest';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {HTTPMethods} from '@/constants/HTTPMethods';
import {credentials} from '@/platform/credentials';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {AppEventBus} from './AppEventBus';
import {AuthController} from './AuthController';
import {api} from './api';
import {Credentials} from './Credentials';
import {isSessionExpired} from './isSessionExpired';
import {NetworkController} from './NetworkController';
import {reportExchangesTo, restTransfer} from './restTransfer';

const {_GET, _POST, _DELETE} = HTTPMethods;

let server: Awaited<ReturnType<typeof startForTests>>;
let memberId: string;
let companyId: string;

const lastRequest = async () => (await server.requests()).at(-1);
/**
 * Turns a rejection into a value that tests can compare. A call that succeeds gives undefined, so
 * it can't pass for an expected failure.
 */
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => undefined,
    failure => failure,
  );

beforeAll(async () => {
  server = await startForTests();
});

beforeEach(async () => {
  const {id, user} = await server.signInApp();
  memberId = id;
  companyId = user.default_company_id;
  rootStore.userStore.setUserId(id);
  rootStore.userStore.setCompanyId(companyId);
  // An earlier test may have ended the session, which blocks calls for 1.5 seconds. Without this,
  // requests of the next test could be rejected without being sent.
  NetworkController.allowNetworkCalls();
  NetworkController.onUnauthorized = vi.fn();
});

afterAll(() => server.close());

const handshake = () => NetworkController.authenticatedRequest(`/api/v2/m/users/${memberId}/hey_mobile_app`, _GET);

test('a GET request has the member and the company in its query, in the order that the server expects', async () => {
  await handshake();
  expect(Object.keys((await lastRequest())?.query ?? {})).toEqual(['ctxc', 'ctxu', 'no_cache']);
});

test('all other requests have the member and the company in the body; without a session it is empty', async () => {
  await failureOf(NetworkController.request('/api/v2/nowhere', _DELETE, {email: 'a@b.example'}));
  expect((await lastRequest())?.body).toEqual({ctxc: companyId, ctxu: memberId, email: 'a@b.example'});

  rootStore.userStore.dispose();
  await failureOf(NetworkController.request('/api/v2/nowhere', _POST));
  expect((await lastRequest())?.body).toBe('');
});

test('arrays become repeated parameters if requested, or else one value with commas', () => {
  // The brackets of `task_ids[]` become `%5B%5D` and the space becomes `%20`. In the second call
  // the comma is encoded too, and `x` is left out because it's undefined.
  expect(NetworkController.addQueryParams({task_ids: ['4 2', 7]}, true, '/t')).toBe(
    '/t?task_ids%5B%5D=4%202&task_ids%5B%5D=7',
  );
  expect(NetworkController.addQueryParams({task_ids: ['42', 7], x: undefined}, false, '/t')).toBe('/t?task_ids=42%2C7');
});

describe('responses', () => {
  const respondWith = async (status: number, body: unknown) => {
    await server.failNext('/api/v2/sample', status, {body});
    return NetworkController.request('/api/v2/sample', _GET);
  };

  test.each([
    {body: {a: 1}, result: {a: 1}},
    {body: 'null', result: {}},
    {body: '', result: ''},
    {body: 'not JSON', result: 'not JSON'},
  ])('200 with $body gives $result', async ({body, result}) => {
    expect(await respondWith(200, body)).toEqual(result);
  });

  // The server's `error_type`, `error_message` and `error_data` get other names, and the status
  // becomes `code`. For 503 a fixed text replaces the body; for 500 a body that can't be parsed
  // gives the parser's error.
  test.each([
    {
      status: 409,
      body: {error_type: 'T', error_message: 'M', error_data: 1},
      details: {code: 409, type: 'T', message: 'M', errorData: 1},
    },
    {
      status: 503,
      body: 'down',
      details: {code: 503, message: 'Server error, please wait several minutes and try again'},
    },
    {status: 500, body: 'a page that is no JSON', details: expect.any(SyntaxError)},
  ])('$status with $body fails with its details', async ({status, body, details}) => {
    expect(await failureOf(respondWith(status, body))).toEqual({error: 1001, details});
  });

  // Text counts as cut off if it begins like an object or a list and is declared as JSON. `OK` is
  // returned although its type is JSON, and `{venue}` because its type isn't.
  test.each([
    {body: '{"folders": [{"na', type: 'application/json; charset=utf-8', hasFailed: true},
    {body: '[{"name": "Wed', type: 'application/json', hasFailed: true},
    {body: 'OK', type: 'application/json', hasFailed: false},
    {body: '{venue}', type: 'text/plain', hasFailed: false},
  ])('a phone received $body as $type without an error; it counts as failed: $hasFailed', async response => {
    const {body, type, hasFailed} = response;
    const fetching = vi.spyOn(globalThis, 'fetch');
    fetching.mockResolvedValueOnce(new Response(body, {headers: {'Content-Type': type}}));
    const call = NetworkController.request('/api/v2/sample', _GET);
    if (hasFailed) expect(await failureOf(call)).toEqual({error: 1001, details: expect.any(SyntaxError)});
    else expect(await call).toBe(body);
    fetching.mockRestore();
  });

  // Status 200 isn't enough for `api`, whereas `NetworkController.request` returns text that isn't
  // JSON as it is.
  test.each(['<h1>Sign in to the Wi-Fi</h1>', ''])(
    'a request of a member fails if the response is "%s"',
    async body => {
      await server.failNext('/api/v2/sample', 200, {body});
      expect(await failureOf(api.put('sample'))).toMatchObject({error: 1001});
    },
  );

  test.each([
    {end: 'a response', prepare: () => {}},
    {end: 'a lost connection', prepare: () => server.dropNext('m/users/*')},
  ])('$end after the member has signed out or switched the company is reported as such', async ({prepare}) => {
    await prepare();
    // The company changes while the request is on its way, so the answer belongs to the former one
    // and must not reach the caller as data of the new one. A lost connection gets the same
    // details.
    server.duringNext('m/users/', () => rootStore.userStore.setCompanyId('another'));
    expect(await failureOf(handshake())).toEqual({error: 1001, details: 'user or company have changed'});
  });
});

describe('the session', () => {
  const refuse = (path: string, status: number, error_type: string, error_data?: unknown) =>
    server.failNext(path, status, {body: {error_type, error_message: '', error_data}});

  test('two "unauthorized" responses end it only once, and the next requests fail without being sent', async () => {
    // Both calls below are on their way at the same time, so each needs a refusal. The first one
    // ends the session and blocks calls; for the second, `endSession` finds them blocked and does
    // nothing.
    await refuse('m/users/*', 401, 'QNUnauthorizedError');
    await refuse('m/users/*', 401, 'QNUnauthorizedError');

    const failures = await Promise.all([failureOf(handshake()), failureOf(handshake())]);
    expect(failures.map(isSessionExpired)).toEqual([true, true]);
    expect(NetworkController.onUnauthorized).toHaveBeenCalledOnce();
    // `authenticatedRequest` throws an empty object while calls are blocked, before it reads the
    // credentials.
    expect(await failureOf(handshake())).toEqual({});

    NetworkController.allowNetworkCalls();
    await expect(handshake()).resolves.toEqual({});
  });

  // The status alone doesn't decide. A gateway's 404 looks like that of a deleted member but has
  // no error type from the server, so the session doesn't count as expired.
  test.each([
    {name: 'a lost connection', prepare: () => server.dropNext('m/users/*'), isRefused: false},
    {name: 'a server error', prepare: () => server.failNext('m/users/*'), isRefused: false},
    {name: 'a forbidden request', prepare: () => refuse('m/users/*', 403, 'QNForbiddenError'), isRefused: false},
    {name: 'a deleted member', prepare: () => refuse('m/users/*', 404, 'QNNotFoundError'), isRefused: true},
    ...[401, 404].map(status => ({
      name: `a gateway's page with status ${status}`,
      prepare: () => server.failNext('m/users/*', status, {body: '<h1>No such site</h1>'}),
      isRefused: false,
    })),
  ])('$name during the handshake ends it: $isRefused', async ({prepare, isRefused}) => {
    await prepare();
    expect(isSessionExpired(await failureOf(handshake()))).toBe(isRefused);
    // `request` calls this for the "unauthorized" type alone. None of these answers has it, not
    // even the one that counts as expired.
    expect(NetworkController.onUnauthorized).not.toHaveBeenCalled();
  });

  test.each([
    {former: 'the session before it', prepare: () => {}},
    {former: 'a phone without a session', prepare: () => AuthController.clearUserAuthDetails('test')},
  ])(
    'a late "unauthorized" response for $former does not end the new session, even while that is being stored',
    async ({prepare}) => {
      await prepare();
      await AuthController.onNativeLogin((await server.signIn()).user);
      await refuse('m/users/*', 401, 'QNUnauthorizedError');

      const late = failureOf(handshake());
      // Storing waits for the refusal, which forces the critical order: the answer arrives while
      // the login is only half complete. `request` must then learn from
      // `SessionHeaders.areCurrent` that the refused headers are outdated, or the member would be
      // signed out right after the login.
      vi.spyOn(credentials, 'set').mockImplementationOnce(async () => void (await late));
      await AuthController.keepLogin();
      vi.restoreAllMocks();
      expect(isSessionExpired(await late)).toBe(true);
      expect(NetworkController.onUnauthorized).not.toHaveBeenCalled();
      await expect(handshake()).resolves.toEqual({});
    },
  );

  test('sends nothing if the credentials cannot be read, because the response would end a valid session', async () => {
    vi.spyOn(Credentials, 'read').mockRejectedValue(new Error('locked'));
    const before = (await server.requests()).length;
    expect(await failureOf(handshake())).toEqual({error: 1001, details: new Error('locked')});
    // The failure alone doesn't show that nothing was sent; the unchanged count does.
    expect((await server.requests()).length).toBe(before);
    vi.restoreAllMocks();
  });

  test('repeats a request with the new API version, but gives up if the version keeps changing', async () => {
    const next = (server_api_version: string) => refuse('users/*', 400, 'QNWrongAPIVersionError', {server_api_version});
    const call = () => NetworkController.authenticatedRequest(`/api/v2/users/${memberId}`, _GET);

    // `repeatOnNewVersion` handles a single refusal, so the caller only sees the result.
    // `request`, which is called directly further down, doesn't repeat and lets error 1000
    // through.
    await next('100');
    await expect(call()).resolves.toMatchObject({_id: memberId});

    await next('100');
    expect(await failureOf(NetworkController.request(`/api/v2/users/${memberId}`, _GET))).toEqual({error: 1000});

    // One attempt and three repeats make four requests, so four refusals use them up. With only
    // three refusals, the last repeat would still succeed.
    for (const version of ['7', '8', '9', '100']) await next(version);
    expect(await failureOf(call())).toMatchObject({error: 1001});
  });

  test('only the app’s own servers get the credentials of the member', async () => {
    expect(await failureOf(NetworkController.authenticatedRequest('https://elsewhere.example/x', _GET))).toEqual({
      error: 1001,
      details: 'address not allowed',
    });
    expect(NetworkController.isSameDomain(`${server.url}/app/pipeline`)).toBe(true);
    // Only the origin counts, so the app's own address inside the query must not make a foreign
    // link match.
    expect(NetworkController.isSameDomain(`https://elsewhere.example/?from=${server.url}`)).toBe(false);
  });
});

test('the app asks about new terms once each time the check is turned on', async () => {
  const onCheck = vi.fn();
  const subscription = AppEventBus.instance.addListener(EVENT.SETTINGS._CHECK_TOS, onCheck);
  const {id} = await server.signInApp('new');
  rootStore.userStore.setUserId(id);
  rootStore.userStore.setCompanyId(null);
  const ask = () => NetworkController.authenticatedRequest(`/api/v2/users/${id}/unaccepted_tos`, _GET);

  // The check isn't turned on yet, so this answer has no effect. Later, the first answer after
  // turning it on emits the event and turns the check off, which is why the second one emits
  // nothing.
  await ask();
  expect(onCheck).not.toHaveBeenCalled();
  NetworkController.setIsCheckForTOS(true);
  await ask();
  await ask();
  expect(onCheck).toHaveBeenCalledOnce();
  subscription.remove();
});

test('monitoring gets the path, status and duration of a request, but never its query', async () => {
  const onExchange = vi.fn();
  reportExchangesTo(onExchange);
  await handshake();
  reportExchangesTo(() => {});
  expect(onExchange).toHaveBeenCalledExactlyOnceWith({
    method: _GET,
    path: `/api/v2/m/users/${memberId}/hey_mobile_app`,
    status: 200,
    durationInMs: expect.any(Number),
  });
});

// The limit grows with a body of known length: 4,000,000 characters add 400 seconds to the basic
// 60, or one second for 10,000 characters. A `FormData` doesn't tell its length, so it gets only
// the 60.
test.each([
  {what: 'A small request', body: undefined, seconds: 60},
  {what: 'An email with an image of 3 MB', body: 'x'.repeat(4_000_000), seconds: 460},
  {what: 'A request of unknown length', body: new FormData(), seconds: 60},
])('$what times out after $seconds seconds', async ({body, seconds}) => {
  vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout']});
  const fetching = vi.spyOn(globalThis, 'fetch').mockImplementation(
    (_address, request) =>
      new Promise((_, reject) => {
        // Like the real `fetch`, this rejects when its signal is aborted. Otherwise it stays
        // pending, so nothing but the timeout can end the call.
        request?.signal?.addEventListener('abort', () => reject(new Error('given up')));
      }),
  );
  const onFailure = vi.fn();
  const call = restTransfer(server.url, {method: 'POST', body}, async () => {}).catch(onFailure);
  // One millisecond before the limit the call must still be pending; the next millisecond must end
  // it.
  await vi.advanceTimersByTimeAsync(seconds * 1000 - 1);
  expect(onFailure).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  await call;
  expect(onFailure).toHaveBeenCalled();
  fetching.mockRestore();
  vi.useRealTimers();
});

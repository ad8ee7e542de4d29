/*
 * Checks who gets the member's session and what a logout leaves behind. The generated scripts run
 * in a bare VM context with a fake `localStorage`, so the tests see their effect instead of their
 * text. The last test checks addresses and headers of page requests.
 */
import {runInNewContext} from 'node:vm';
import {expect, test, vi} from 'vitest';
import {NetworkController} from '@/core/NetworkController';
import {serverWithMember} from '@/model/testing';
import {rootStore} from '@/stores/rootStore';
import {clearUnsavedTextScript, FORGET_SESSION} from './FORGET_SESSION';
import {sessionScript} from './pageSession';
import {webSourceOf} from './webPage';

// Tests the phone's way: the page gets the token itself. In a browser the page uses a cookie.
vi.mock('@/platform/webView/abilities', () => ({SENDS_HEADERS: true, SHOWS_ANY_PAGE: true}));

const server = serverWithMember();

/**
 * Returns the stored session, or `undefined` if the script stored none. In a frame, `top` is a
 * different object from `self`, which is what the script compares.
 */
function storedBy(origin: string, isFrame = false) {
  const stored: Record<string, string> = {};
  const self = {origin};
  const window = {};
  const setItem = (key: string, value: string) => {
    stored[key] = value;
  };
  runInNewContext(sessionScript() ?? '', {self, top: isFrame ? {} : self, window, localStorage: {setItem}});
  return stored.jStorage && JSON.parse(stored.jStorage);
}

test('only the web application itself gets the session of the signed-in member', async () => {
  // `sessionScript` reads the headers synchronously, so they are fetched first.
  await NetworkController.getHeaders();
  // The quotes and the line separator could end a string literal early, so this email shows that
  // the script escapes its data.
  const email = `"');alert(1)//\u2028@example.test`;
  rootStore.userStore.email = email;

  const {QN_CURR_USER, QN_AUTH_TOKEN} = storedBy(server.url);
  expect(QN_CURR_USER).toEqual({_id: rootStore.userStore.id, authentication_token: QN_AUTH_TOKEN, email});
  expect(QN_AUTH_TOKEN).toBeTruthy();

  expect(storedBy('https://elsewhere.test')).toBeUndefined();
  expect(storedBy(server.url, true)).toBeUndefined();
  rootStore.userStore.email = null;
  expect(sessionScript()).toBeUndefined();
});

test('after a logout the page has removed the session and the unsaved text of this member only', () => {
  const [own, others] = ['qnWords mara file', 'qnWords ines file'];
  const stored: Record<string, string> = {[own]: '', [others]: '', jStorage: '', qnPagePlace: '', LoginStore: ''};
  // A property defined this way isn't enumerable, so `Object.keys` below lists only the stored
  // entries.
  const localStorage = Object.defineProperty(stored, 'removeItem', {value: (key: string) => delete stored[key]});
  runInNewContext(FORGET_SESSION, {localStorage});
  expect(Object.keys(stored)).toEqual([own, others, 'LoginStore']);
  runInNewContext(FORGET_SESSION + clearUnsavedTextScript('mara'), {localStorage});
  expect(Object.keys(stored)).toEqual([others, 'LoginStore']);
});

test.each([
  {requestURL: 'app/pipeline', isAuthenticatedRequest: true, uri: '/token_login?url=app/pipeline', isSigned: true},
  {requestURL: '.other.test/page', isAuthenticatedRequest: false, uri: '.other.test/page', isSigned: false},
  {requestURL: 'https://elsewhere.test/a', isAuthenticatedRequest: true, uri: undefined, isSigned: false},
])('$requestURL is requested with the session: $isSigned', async ({uri, isSigned, ...request}) => {
  // A leading dot is joined straight to the server's address. The result starts like the own
  // server but belongs elsewhere, so a mere prefix comparison would fail this row.
  const requestURL = request.requestURL.startsWith('.') ? server.url + request.requestURL : request.requestURL;
  const source = await webSourceOf({...request, requestURL});
  // An `undefined` `uri` in the table means that the address stays as requested.
  expect(source.uri).toBe(uri === undefined ? requestURL : server.url + uri);
  expect(!!source.headers?.['QN-Api-Auth-Token']).toBe(isSigned);
});

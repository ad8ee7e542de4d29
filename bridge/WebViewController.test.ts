/*
 * Checks the bridge between the app and the hosted page against a fake page and a local server.
 * Commands go in through `injectJavaScript` or `WebViewController`, and `page.hear()` returns the
 * calls that reached the page since it was last asked. In the other direction, `page.post` and
 * `handlePageMessage` deliver messages from the page. The controller keeps its state in module
 * variables and in `rootStore`, so it outlives a single test, and the hooks below reset part of
 * it.
 */
import {afterAll, afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {signInMember} from '@/model/testing';
import {setAppState} from '@/platform/appState/index.node';
import {pageCalls} from '@/platform/persistentWebView/index.node';
import {ids} from '@/server/seed/ids';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {FileInteractionCommands} from './FileInteractionCommands';
import {FlowBuilderCommands} from './FlowBuilderCommands';
import {clearUnsavedTextScript} from './FORGET_SESSION';
import {handlePageMessage} from './handlePageMessage';
import {fakePage} from './testing';
import {clearUnsavedTextLater} from './unsavedText';
import {WebAppCommands} from './WebAppCommands';
import {WebAppNavigationCommands} from './WebAppNavigationCommands';
import {stringify, WebViewActionGenerators} from './WebViewActionGenerators';
import {injectJavaScript, isWebViewLoaded, WebViewController} from './WebViewController';

let server: Awaited<ReturnType<typeof startForTests>>;
// Signing in needs the running server, and `revive` does nothing without a signed-in member.
beforeAll(async () => {
  server = await startForTests();
  await signInMember(server);
});
afterAll(() => server.close());

let page: ReturnType<typeof fakePage>;
// The order matters: when a page goes away, the controller may store the last classic file for the
// next page, so the store is emptied after that.
beforeEach(() => {
  pageCalls.leave();
  rootStore.webviewStore.clearAction();
  page = fakePage();
});
afterEach(() => vi.useRealTimers());

/**
 * `setViewLoaded` sends these two calls before any waiting command, and the company comes first.
 */
const GREETING = [['switchCompany', ids.studio], ['notifyAppLoadedAck']];
/**
 * A native command reaches the page as one JSON text, not as an object. The tests therefore
 * compare the exact text, including the order of its keys.
 */
const nativeEvent = (eventName: string, eventData: object = {}) => [
  'nativeEvent',
  JSON.stringify({eventName, eventData}),
];
/**
 * Each call creates a new object. That matters for `closeFlow`, which compares commands by
 * identity.
 */
const flow = (id: string) => FlowBuilderCommands.goToFlow({flow: {id}, user: {}});

test('only the first page after a logout removes the unsaved text of the member who has left', async () => {
  await clearUnsavedTextLater(ids.owner);
  // `splice(0)` also empties the list, so the second count covers only the scripts of the second
  // start.
  const heard = () => pageCalls.scripts.splice(0).filter(script => script === clearUnsavedTextScript(ids.owner)).length;
  page.start();
  expect(heard()).toBe(1);
  page.start();
  expect(heard()).toBe(0);
});

// Each text could end a string or a script early if it were escaped wrongly. Native commands are
// encoded as JSON twice: once for the event, and once to make that a string literal in the script.
test.each([
  'Our "big" day',
  "Tom's",
  'two\nlines',
  'C:\\new',
  '\u2028\u2029',
  '</script><script>alert(1)</script>',
  "'); alert(1); ('",
])('the page gets the text %j unchanged', text => {
  page.start();
  // Drops the greeting, so that only the command is left to compare.
  page.hear();
  injectJavaScript(FlowBuilderCommands.addPage(text, null));
  expect(page.hear()).toEqual([nativeEvent('add_page', {pageTitle: text, afterPageId: null})]);
});

// A falsy value such as 0 is written as nothing. In `it's`, the quote gets a backslash after the
// JSON encoding, which gives `"it\'s"`.
test.each([
  {given: undefined, written: ''},
  {given: 0, written: ''},
  {given: "it's", written: '"it\\\'s"'},
  {given: {a: 1}, written: '{"a":1}'},
])('the argument $given is written as $written', ({given, written}) => {
  expect(stringify(given)).toBe(written);
});

test('the pages of the web application get their arguments', () => {
  page.start();
  page.hear();
  injectJavaScript(WebAppCommands.goToFile({fileId: 'f'}));
  injectJavaScript(WebAppCommands.goToFile({fileId: 'f', params: {version: 2}}));
  injectJavaScript(WebAppNavigationCommands.goToWorkspacePayments({workspaceId: 'w', eventId: 'e'}));
  injectJavaScript(WebAppNavigationCommands.goToOpportunity({opportunities: ['a', 'b']}));
  expect(page.hear()).toEqual([
    ['goToWorkspaceFile', 'f'],
    ['goToWorkspaceFile', 'f', {version: 2}],
    ['goToWorkspace', 'w', 'e', 'payments'],
    ['goToOpportunities', {opportunity_ids: 'a,b'}],
  ]);
});

// Opening a file replaces everything that waited before it, including the changes meant for the
// old file. Later changes queue up behind it in their order.
test('a page that becomes ready gets the latest file that was opened, and then the changes in it', () => {
  injectJavaScript(flow('old'));
  injectJavaScript(FlowBuilderCommands.duplicatePage('of the old file'));
  WebViewController.openPageExecutor(flow('new'));
  injectJavaScript(FlowBuilderCommands.duplicatePage('1'));
  injectJavaScript(FlowBuilderCommands.getPages());
  // The web application in the page hasn't started, so it hears nothing yet, not even the health
  // checks.
  expect(page.hear()).toEqual([]);

  page.start();
  const [company, acknowledged, opened, ...changes] = page.hear();
  expect([company, acknowledged]).toEqual(GREETING);
  expect(opened[1]).toContain('"_id":"new"');
  expect(changes).toEqual([nativeEvent('duplicate_page', {pageId: '1'}), nativeEvent('get_pages')]);

  // The first start took the waiting commands out of the store, so a second report brings the
  // greeting but doesn't repeat them.
  page.post('qn_app_native_controller_health_check', {type: 'ready'});
  expect(page.hear()).toEqual(GREETING);
});

test('a screen that closes late does not close the file that was opened after its own', () => {
  page.start();
  const [first, second] = [flow('first'), flow('second')];
  WebViewController.openPageExecutor(first);
  WebViewController.openPageExecutor(second);
  page.hear();
  // `first` is no longer the last opening command, so nothing is sent.
  WebViewController.closeFlow(first);
  expect(page.hear()).toEqual([]);
  WebViewController.closeFlow(second);
  expect(page.hear()).toEqual([nativeEvent('flow_closed')]);
});

test('after the next opening command was disabled, only that command is dropped', () => {
  page.start();
  page.hear();
  WebViewController.disableOpenPageExecutor();
  // This call drops its own command and also enables the executor again, so the next one gets
  // through without `enableOpenPageExecutor`.
  WebViewController.openPageExecutor(flow('unwanted'));
  expect(page.hear()).toEqual([]);
  WebViewController.openPageExecutor(flow('next'));
  expect(page.hear()).toHaveLength(1);
});

test('a page that is loading again gets no commands until it reports that it is ready', () => {
  page.start();
  pageCalls.leave();
  expect(isWebViewLoaded()).toBe(false);
  // Removes the greeting of the first start. What follows is only the health check, while
  // `getPages` waits in the store.
  page.hear();
  injectJavaScript(FlowBuilderCommands.getPages());
  expect(page.hear()).toEqual([['healthCheck']]);
});

// With a limit of 5000 ms, the checks start at 0 and 3000 ms and end at 5000 and 8000 ms. An echo
// at 4000 ms raises the counter above the value that both remembered, so both pass. Without an
// echo, the first check replaces the page at 5000 ms. That raises `loadCount`, so the second check
// stops and the page is destroyed once, not twice.
test.each([
  {echoesAfterMs: 4000, isDead: false},
  {echoesAfterMs: undefined, isDead: true},
])('a page that responds after $echoesAfterMs ms is replaced: $isDead', async ({echoesAfterMs, isDead}) => {
  page.start();
  vi.useFakeTimers();
  // The counter runs on across tests, so only the difference counts.
  const before = pageCalls.timesDestroyed;
  WebViewController.testAlive('load');
  await vi.advanceTimersByTimeAsync(3000);
  WebViewController.testAlive('onActive'); // the two checks overlap
  if (echoesAfterMs) {
    await vi.advanceTimersByTimeAsync(1000);
    page.hear();
    expect(page.posted).toEqual(['keepAlive', 'keepAlive']);
    // One echo is delivered for two requests. The address must belong to the app's own site, or
    // the message would be ignored.
    handlePageMessage(page.posted[0], `${NetworkController.getQNUrl()}/app/native`);
  }
  await vi.advanceTimersByTimeAsync(10_000);
  expect(pageCalls.timesDestroyed - before).toBe(isDead ? 1 : 0);
});

// `isOpen` compares the text of the commands, not the objects. The version is part of that text,
// so the same file with `{version: 1}` counts as something else.
test('a screen can tell whether the page still shows its file', () => {
  const open = (fileId: string, params?: object) => {
    const action = WebAppCommands.goToFile({fileId, params});
    WebViewController.openPageExecutor(action);
    return action;
  };
  const own = open('own');
  expect(WebViewController.isOpen(own)).toBe(true);
  const older = open('own', {version: 1});
  expect([own, older].map(WebViewController.isOpen)).toEqual([false, true]);
  open('of another client');
  expect(WebViewController.isOpen(older)).toBe(false);
  open('own');
  // The file was open again just before this, so the result below comes from `revive`, which
  // forgets the last opening command.
  WebViewController.revive();
  expect(WebViewController.isOpen(own)).toBe(false);
});

// When a loaded page goes away, the controller stores the command for the last classic file. The
// change is sent after that and waits behind it, so the new page opens the file before it gets the
// change.
test('a classic file opens again in a new page, but not after its screen has closed', () => {
  const opening = WebAppCommands.goToFile({fileId: 'own'});
  const moved = () => {
    pageCalls.leave();
    injectJavaScript(FileInteractionCommands.showClientView());
    page = fakePage();
    page.start();
    return page.hear().slice(GREETING.length);
  };
  page.start();
  WebViewController.openPageExecutor(opening);
  expect(moved()).toEqual([['goToWorkspaceFile', 'own'], nativeEvent('file_go_to_client_view')]);
  // Forgets the opening command, so the next page gets only the change.
  WebViewController.closeFile(opening);
  expect(moved()).toEqual([nativeEvent('file_go_to_client_view')]);
});

test('messages from other sites and invalid messages are ignored', () => {
  const own = NetworkController.getQNUrl();
  // The app's own address counts only as the real origin: neither as the start of a longer host
  // name nor inside a query.
  for (const address of [
    'https://elsewhere.test/',
    `${own}.other.test/`,
    `https://elsewhere.test/?${own}`,
    'about:blank',
  ]) {
    expect(page.post('qn_app_native_controller_loaded', {}, address)).toBeUndefined();
  }
  expect(handlePageMessage('{not JSON', `${own}/app/native`)).toBeUndefined();
  expect(handlePageMessage('{"eventData": {}}', `${own}/app/native`)).toBeUndefined();
  expect(isWebViewLoaded()).toBe(false);
});

test('a page that failed to load can be loaded again', () => {
  page.post('server_error', {type: 'page_load_error', message: 'Out of order'});
  expect(rootStore.webviewStore.hasFailedToLoad).toBe(true);
  // `navigate` resets the failure before its first `await`, so the next line can check it without
  // waiting.
  WebViewController.revive();
  expect(rootStore.webviewStore.hasFailedToLoad).toBe(false);
});

test('a page that the phone has stopped in the background loads again when the member returns', () => {
  const before = pageCalls.timesDestroyed;
  setAppState('background');
  WebViewController.onLost();
  expect(pageCalls.timesDestroyed - before).toBe(0);
  setAppState('active');
  // The first return ends the subscription, so a second one doesn't load the page again.
  setAppState('active');
  expect(pageCalls.timesDestroyed - before).toBe(1);
});

test('an expired session is renewed once, and the member only gets an error if that fails', async () => {
  // A page that becomes ready also resets the mark that a renewal was tried, so the first error
  // below can start one.
  page.start();
  const before = pageCalls.timesDestroyed;
  const ended = {type: 'flow_loaded_error', reason: 'QNUnauthorizedError'};
  expect(page.post('server_error', ended)).toBeUndefined();
  // The new page hasn't reported that it is ready, so the renewal counts as failed and the message
  // is passed on.
  expect(page.post('server_error', ended)).toMatchObject({eventData: ended});
  expect(pageCalls.timesDestroyed - before).toBe(1);
  // The address is loaded only after the page session has been opened, which happens
  // asynchronously.
  await vi.waitFor(() => expect(pageCalls.navigatedTo.at(-1)).toBe(`${NetworkController.getQNUrl()}/app/native`));
});

test('signatures are not logged', () => {
  const lines: string[] = [];
  Log.addOutput({line: line => lines.push(line)});
  const eventData = {blockId: 'b', signatureType: 'typed', signature: 'Mara Lind'};
  // The command is logged even though the page isn't ready, because `deliver` writes the log
  // before it checks that.
  injectJavaScript(WebViewActionGenerators.nativeAction({eventName: 'update_signature', eventData}));
  expect(lines.join()).toContain('"blockId":"b"');
  const block = {block_id: 'signed-block', type: 'signature_block', signed: {value: 'Mara Lind'}};
  // The app still receives the block with its signature; only the log leaves it out. The checks
  // for the block IDs prove that both messages were logged at all, without which the last check
  // would mean nothing.
  expect(page.post('block_selected', {block})).toMatchObject({eventData: {block}});
  expect(lines.join()).toContain('signed-block');
  expect(lines.join()).not.toContain('Mara Lind');
});

import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Crashes} from '@/constants/Crashes';
import {ConnectionController} from '@/core/ConnectionController';
import {DatadogLogger} from '@/core/DatadogLogger';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {StoreAccess} from '@/core/StoreAccess';
import {appState} from '@/platform/appState';
import {IS_ANDROID} from '@/platform/device';
import {persistentPage} from '@/platform/persistentWebView';
import {rootStore} from '@/stores/rootStore';
import {describeAction} from './describeAction';
import {FlowBuilderCommands} from './FlowBuilderCommands';
import {openPageSession} from './pageSession';
import {clearReplacedChanges} from './pendingChanges';
import {clearUnsavedText} from './unsavedText';
import {WebAppCommands} from './WebAppCommands';
import {DO_NOTHING, GENERATORS, type WebViewAction, WebViewActionGenerators} from './WebViewActionGenerators';

const {_MOBILE_3054} = Crashes.JIRA_ISSUES;
const ECHO_WITHIN_MS = IS_ANDROID ? 5000 : 1000;

const store = rootStore.webviewStore;

let echoes = 0;
let isSessionRenewed = false;
/** With what the page was opened last. */
let lastOpening: WebViewAction | undefined;
let isExecutorEnabled = true;
/** Of the latest page that was asked for. */
let loadCount = 0;

const run = (action: WebViewAction) => persistentPage.injectJavaScript(WebViewActionGenerators.actionsFactory(action));

/** These scripts need no application in the page. */
const isForAnyPage = ({type}: WebViewAction) => type === GENERATORS._FORCED || type === GENERATORS._UNWRAPPED;

const isCallThatOpens = ({action}: WebViewAction) => typeof action === 'string' && action.startsWith('goTo');

const opensClassicFile = ({action}: WebViewAction) => String(action).startsWith('goToWorkspaceFile');

/** What opens or changes a file waits for the page, and one that is there after all is asked to say so. */
function deliver(action: WebViewAction, isOpening: boolean) {
  Log.log(_MOBILE_3054, 'Message sent to bridge', describeAction(action));
  if (store.isWebviewLoaded || isForAnyPage(action)) return run(action);
  if (isOpening || action.type === GENERATORS._NATIVE) store.setBellyAction(action, isOpening);
  run(WebAppCommands.healthCheck());
}

/** Tells the hosted page what to do. What comes of it, the page tells in messages of its own. */
export function injectJavaScript(action: WebViewAction) {
  clearReplacedChanges(action);
  deliver(action, isCallThatOpens(action));
}

export const isWebViewLoaded = () => store.isWebviewLoaded;

/** The one hosted page: loads it, knows whether it listens, and replaces one that is dead. */
export const WebViewController = {
  async navigate(origin: 'firstLoad' | 'reviveCompleted') {
    Log.log('navigate called with ', {origin});
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'webview', {origin});
    DatadogLogger.log('load_qn_app_in_webview', 'Info', {origin});
    store.setFailedToLoad(false);
    loadCount += 1;
    const ownLoad = loadCount;
    const memberId = StoreAccess.member()?.id;
    const isWanted = () => loadCount === ownLoad && memberId && StoreAccess.member()?.id === memberId;
    try {
      await openPageSession();
      if (isWanted()) persistentPage.navigate(NetworkController.getDefaultSource());
    } catch (error) {
      if (isWanted()) WebViewController.onLoadFailure(error);
    }
  },

  /** Loads again with the connection, when a screen asks for the page, or when the member does. */
  onLoadFailure(cause: unknown) {
    Log.log(_MOBILE_3054, 'The page did not load', cause);
    store.setFailedToLoad(true);
    if (ConnectionController.hasConnectivity()) return;
    ConnectionController.addConnectionRestoredCallbacks(() => store.hasFailedToLoad && WebViewController.revive());
  },

  /** The command with which a screen begins to show the page. */
  openPageExecutor(action: WebViewAction | typeof DO_NOTHING) {
    const isDropped = !isExecutorEnabled;
    isExecutorEnabled = true;
    if (isDropped || action === DO_NOTHING) return;
    lastOpening = action;
    deliver(action, true);
    if (store.hasFailedToLoad) WebViewController.revive();
  },

  /** The next command of a screen is dropped. */
  disableOpenPageExecutor() {
    isExecutorEnabled = false;
  },
  enableOpenPageExecutor() {
    isExecutorEnabled = true;
  },

  /** Whether the page still shows what this command opens, also when another screen has sent it. */
  isOpen: (opening: WebViewAction) => Boolean(lastOpening) && lastOpening?.action === opening.action,

  /** The screen that opened a classic file has gone, and no other page has to show it. */
  closeFile(opening: WebViewAction) {
    if (WebViewController.isOpen(opening)) lastOpening = undefined;
  },

  /** The screen that opened a file has gone. The next one may have been quicker. */
  closeFlow(opening: WebViewAction) {
    if (lastOpening === opening) injectJavaScript(FlowBuilderCommands.flowClosed());
  },

  /** The page has reported itself. */
  setViewLoaded(event_source: 'qancl' | 'health_check') {
    isSessionRenewed = false;
    store.updateWebviewLoaded(true);
    void clearUnsavedText();
    const {companyId} = rootStore.userStore;
    if (companyId) run(WebAppCommands.switchCompany(companyId)); // a fresh page works for the member's first one
    run(WebAppCommands.notifyAppLoadedAck());
    const waiting = store.takeActions();
    DatadogLogger.log('set_webview_loaded', 'Info', {event_source, action_exists: String(waiting.length > 0)});
    for (const action of waiting) run(action);
  },

  /** Until the page reports itself again, commands wait for it. */
  setViewNotLoaded() {
    Log.log('in setViewNotLoaded: set webview not loaded to: false');
    DatadogLogger.log('set_webview_not_loaded');
    store.updateWebviewLoaded(false);
  },

  /** Any sign of life counts for every probe that is under way. */
  onEcho() {
    echoes += 1;
  },

  /** A page that does not echo is given up. */
  testAlive(event_source: 'load' | 'onActive') {
    DatadogLogger.log('testAlive', 'Info', {event_source, webview_loaded: store.isWebviewLoaded});
    const before = {echoes, loadCount};
    run(WebAppCommands.keepAlive());
    setTimeout(() => {
      if (loadCount !== before.loadCount) return;
      const isDestroy = echoes === before.echoes;
      DatadogLogger.log('check_keep_alive_destroyed', 'Info', {isDestroy, event_source});
      if (!isDestroy) return;
      WebViewController.setViewNotLoaded();
      WebViewController.revive();
    }, ECHO_WITHIN_MS);
  },

  /** Begins with a fresh page. The screen that shows it repeats its command. */
  revive() {
    if (!StoreAccess.member()) return;
    lastOpening = undefined;
    persistentPage.destroy();
    store.countRevival();
    void WebViewController.navigate('reviveCompleted');
  },

  /** A phone has taken the page's memory, and would take that of the next one while the app waits in the background. */
  onLost() {
    if (appState.current() === 'active') return WebViewController.revive();
    const unsubscribe = appState.subscribe(activity => {
      if (activity !== 'active') return;
      unsubscribe();
      WebViewController.revive();
    });
  },

  /** The session has ended under the page. A new one is tried once; the answer tells whether it is. */
  renewSession() {
    if (isSessionRenewed) return false;
    isSessionRenewed = true;
    WebViewController.revive();
    return true;
  },
};

/** A phone loads a page of its own for each screen. Smart files come back by themselves there; classic ones do not. */
persistentPage.whenGone(() => {
  if (store.isWebviewLoaded && lastOpening && opensClassicFile(lastOpening)) store.setBellyAction(lastOpening, true);
  store.updateWebviewLoaded(false);
});

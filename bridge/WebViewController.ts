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
let lastOpening: WebViewAction | undefined;
let isExecutorEnabled = true;
let loadCount = 0;

const run = (action: WebViewAction) => persistentPage.injectJavaScript(WebViewActionGenerators.actionsFactory(action));

/** These scripts run in any page, even if the web application hasn't started. */
const isForAnyPage = ({type}: WebViewAction) => type === GENERATORS._FORCED || type === GENERATORS._UNWRAPPED;

const isCallThatOpens = ({action}: WebViewAction) => typeof action === 'string' && action.startsWith('goTo');

const opensClassicFile = ({action}: WebViewAction) => String(action).startsWith('goToWorkspaceFile');

/**
 * Runs a command in the page. If the page isn't ready, commands that open or change a file wait in the store. The
 * health check makes the page report when it is ready.
 */
function deliver(action: WebViewAction, isOpening: boolean) {
  Log.log(_MOBILE_3054, 'Message sent to bridge', describeAction(action));
  if (store.isWebviewLoaded || isForAnyPage(action)) return run(action);
  if (isOpening || action.type === GENERATORS._NATIVE) store.setBellyAction(action, isOpening);
  run(WebAppCommands.healthCheck());
}

/** The page reports the result in its own messages. */
export function injectJavaScript(action: WebViewAction) {
  clearReplacedChanges(action);
  deliver(action, isCallThatOpens(action));
}

export const isWebViewLoaded = () => store.isWebviewLoaded;

/** Loads the hosted page that all screens share, checks whether it responds, and replaces it if it doesn't. */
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

  /** The page loads again when the connection is back, a screen needs it, or the member taps "Reload data". */
  onLoadFailure(cause: unknown) {
    Log.log(_MOBILE_3054, 'The page did not load', cause);
    store.setFailedToLoad(true);
    if (ConnectionController.hasConnectivity()) return;
    ConnectionController.addConnectionRestoredCallbacks(() => store.hasFailedToLoad && WebViewController.revive());
  },

  openPageExecutor(action: WebViewAction | typeof DO_NOTHING) {
    const isDropped = !isExecutorEnabled;
    isExecutorEnabled = true;
    if (isDropped || action === DO_NOTHING) return;
    lastOpening = action;
    deliver(action, true);
    if (store.hasFailedToLoad) WebViewController.revive();
  },

  /** The next call of `openPageExecutor` sends nothing. */
  disableOpenPageExecutor() {
    isExecutorEnabled = false;
  },
  enableOpenPageExecutor() {
    isExecutorEnabled = true;
  },

  /** Whether the page still shows what this command opens, even if another screen sent the same command. */
  isOpen: (opening: WebViewAction) => Boolean(lastOpening) && lastOpening?.action === opening.action,

  /** Without this, the file would open again in the next page that loads. */
  closeFile(opening: WebViewAction) {
    if (WebViewController.isOpen(opening)) lastOpening = undefined;
  },

  /** If another screen has opened a file in the meantime, that file stays open. */
  closeFlow(opening: WebViewAction) {
    if (lastOpening === opening) injectJavaScript(FlowBuilderCommands.flowClosed());
  },

  setViewLoaded(event_source: 'qancl' | 'health_check') {
    isSessionRenewed = false;
    store.updateWebviewLoaded(true);
    void clearUnsavedText();
    const {companyId} = rootStore.userStore;
    if (companyId) run(WebAppCommands.switchCompany(companyId)); // a new page starts with the member's first company
    run(WebAppCommands.notifyAppLoadedAck());
    const waiting = store.takeActions();
    DatadogLogger.log('set_webview_loaded', 'Info', {event_source, action_exists: String(waiting.length > 0)});
    for (const action of waiting) run(action);
  },

  /** From now on, commands wait until the page reports again that it is ready. */
  setViewNotLoaded() {
    Log.log('in setViewNotLoaded: set webview not loaded to: false');
    DatadogLogger.log('set_webview_not_loaded');
    store.updateWebviewLoaded(false);
  },

  /** One response is enough for all checks that are running. */
  onEcho() {
    echoes += 1;
  },

  /** Loads a new page if the current one doesn't respond in time. */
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

  /** The screen that shows the page sends its command again. */
  revive() {
    if (!StoreAccess.member()) return;
    lastOpening = undefined;
    persistentPage.destroy();
    store.countRevival();
    void WebViewController.navigate('reviveCompleted');
  },

  /** In the background, the phone would stop a new page, too. So it loads when the member returns to the app. */
  onLost() {
    if (appState.current() === 'active') return WebViewController.revive();
    const unsubscribe = appState.subscribe(activity => {
      if (activity !== 'active') return;
      unsubscribe();
      WebViewController.revive();
    });
  },

  /** Returns false if this was already tried and the new page hasn't become ready. */
  renewSession() {
    if (isSessionRenewed) return false;
    isSessionRenewed = true;
    WebViewController.revive();
    return true;
  },
};

/**
 * A phone loads the page again for each screen that shows it. The page then opens the last smart file by itself, but
 * not a classic file, so the app sends the command for it again.
 */
persistentPage.whenGone(() => {
  if (store.isWebviewLoaded && lastOpening && opensClassicFile(lastOpening)) store.setBellyAction(lastOpening, true);
  store.updateWebviewLoaded(false);
});

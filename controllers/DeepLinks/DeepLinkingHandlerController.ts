import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {DEEP_LINKING_SUPPORTED} from '@/constants/DEEP_LINKING_SUPPORTED';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {DatadogLogger} from '@/core/DatadogLogger';
import {DeepLinkAnalytics} from '@/core/DeepLinkAnalytics';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {withInstance} from '@/core/withInstance';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {OverlayInAppNotification} from '@/navigation/OverlayInAppNotification';
import {showAlert} from '@/platform/dialogs';
import {DeepLinkService} from './DeepLinkService';
import {type AppsFlyerProps, type Decision, generateDecision, linkForLogs} from './generateDecision';

interface ArrivedLink {
  url: string;
  /** True if the link arrived while the member's tabs were shown, false for the walkthrough. */
  isLoggedIn: boolean;
  appsFlyerProps?: AppsFlyerProps;
}

const SECONDS = 3.5;

/** The latest link that can only be opened after a login. */
let held: Decision | undefined;

async function activate(decision: Decision) {
  const {link: _, transformedUrl, supported, process, DLSubValue: subValue, ...campaign} = decision;
  const isOpened = await process(decision);
  QNAnalyticsController.newTrackWithProperties(
    ANALYTICS_EVENT_NAMES._ACTION,
    isOpened ? 'deep_linking_open' : 'deep_linking_failed',
    DeepLinkAnalytics.getDeepLinkingAnalyticsObject({link: transformedUrl, supported, subValue, ...campaign}),
  );
}

const follow = (decision: Decision) => void tryAndLog('Following a link', () => activate(decision));

function tell(text: string, onView: () => unknown) {
  new OverlayInAppNotification()
    .text(text)
    .duration(SECONDS)
    .onView(() => void onView())
    .show();
}

function hold(decision: Decision) {
  held = decision;
  if (UserController.getConnectedUserID()) {
    tell('To access your link please close this screen', () => NavigationAdapter.dismissAllModals('setupGuide'));
  } else if (decision.source === 'block_mweb') {
    void LoginNavigation.onLoginClicked({email: decision.DLSubValue ?? ''});
  } else {
    tell('Please log in to view this link.', () => LoginNavigation.onLoginClicked({email: ''}));
  }
}

function followOrHold({url, isLoggedIn, appsFlyerProps = {}}: ArrivedLink) {
  const isSameDomain = NetworkController.isSameDomain(url);
  if (!isSameDomain && Globals.IS_DEBUG) {
    showAlert(
      'Hello Tester 😍\n Wrong deep linking activated',
      `\nYou have been trying to open a link from the domain of\n ${url},\n                    \n` +
        `You are working with\n${NetworkController.getQNUrl()}`,
    );
    return;
  }
  const decision = generateDecision(url, isSameDomain, appsFlyerProps);
  Log.log('in followOrHold: ', isSameDomain, decision.supported);
  const isForMembers = decision.supported === DEEP_LINKING_SUPPORTED._SUPPORTED_AUTHENTICATED;
  if (isForMembers && !(isLoggedIn && UserController.getConnectedUserID())) hold(decision);
  else follow(decision);
}

/** Links in emails contain the actual URL after the first "=": as JSON in base64, with "_" in place of "/". */
function unwrap(url: string) {
  const payload = url.slice(url.indexOf('=') + 1).replace(/_/g, '/');
  const text = atob(payload.replace(/[^A-Za-z0-9+/]/g, ''));
  if (text.length < 2) return undefined;
  const {linkUrl} = JSON.parse(text);
  if (typeof linkUrl !== 'string') throw new TypeError('no link in it');
  return linkUrl;
}

/** Opens links from outside the app. Links that are only for members wait until somebody has signed in. */
export const DeepLinkingHandlerController = withInstance({
  /** Reports that the link was opened. Only links from emails and short links also open something in the app. */
  handleUrl({url, ...arrival}: ArrivedLink) {
    DeepLinkService.ping(`${url}&source=mobile_tracking`).catch(() => {});
    Log.log('handleUrl url is ', linkForLogs(url));
    try {
      const link = url.includes('=') ? unwrap(url) : url.includes('l.') && url.replace('l.', 'www.');
      if (link) followOrHold({url: link, ...arrival});
    } catch (failure) {
      // The error's message may contain the link, which must not be logged.
      const error = failure instanceof Error ? failure.name : 'unknown';
      Log.log('handleUrl failed ', error);
      DatadogLogger.log('handleUrl Error', 'Error', {error, url: linkForLogs(url)});
    }
  },

  directUrl(arrival: ArrivedLink) {
    Log.log('in directUrl, url is: ', linkForLogs(arrival.url));
    followOrHold(arrival);
  },

  /** Called when the member's tabs are ready. Opens the link that was waiting for the login. */
  onLogin() {
    if (held) follow(held);
    held = undefined;
  },
});

/*
 * Opens links, either on a screen of the app or through the phone's other apps. A deep link goes
 * to `openDeepLink` if a member is signed in, and otherwise into storage, from where `init` takes
 * it after the login. External addresses go through `openExternalUrl`, whose result decides
 * whether a fallback or only a log entry follows.
 */
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {AsyncUtils} from '@/core/AsyncUtils';
import {calendarUrl, mapUrl} from '@/core/externalUrls';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {tryAndLog} from '@/core/tryAndLog';
import {withInstance} from '@/core/withInstance';
import {UserController} from '@/model/controllers/UserController';
import type {DeepLink} from './openDeepLink';
import {openProfile} from './openProfile';
import {openWithFailureNotice} from './openWithFailureNotice';

const HELD_LINK = ASYNC_STORAGE._DEEP_LINKING_STOMACH;

/**
 * The import happens inside the callback, so a failure to load the module is handled like a
 * failure to open the link.
 */
const open = (link: DeepLink) => openWithFailureNotice(async () => (await import('./openDeepLink')).openDeepLink(link));

/** If nobody is signed in, stores the link for the next login and returns true. Only the newest link is stored. */
function actionOnDeepLink(link: DeepLink) {
  if (!UserController.getConnectedUserID()) {
    // Not awaited, because the caller needs the answer synchronously. Storing under one key is
    // what makes a newer link replace the older one.
    void tryAndLog('Keeping a link for later', () => AsyncUtils.setComplexObject(HELD_LINK, link));
    return true;
  }
  void open(link);
  return false;
}

const getWebBrowserParams = (
  requestURL: string,
  isAuthenticatedRequest: boolean,
  {navTitle}: {navTitle?: string} = {},
) => ({requestURL, isAuthenticatedRequest, navTitle});

const openLinkWithInAppBrowser = (url: string, isAuthenticatedRequest: boolean, options?: {navTitle?: string}) =>
  WebViewScreens.startWebModal(getWebBrowserParams(url, isAuthenticatedRequest, options));

export const DeepLinkingController = withInstance({
  /** Opens the link that was stored while nobody was signed in. */
  async init(isLoggedIn: boolean) {
    if (!isLoggedIn) return;
    const link = await AsyncUtils.getComplexObject<DeepLink | null>(HELD_LINK, null);
    // A result of true means that there is still no member and the link was stored again, so it
    // must not be removed. After false it is removed, without waiting for the screen to open.
    if (link && !actionOnDeepLink(link)) await AsyncUtils.removeByKey(HELD_LINK);
  },

  actionOnDeepLink,
  openProfile,
  getWebBrowserParams,
  openLinkWithInAppBrowser,

  async openExternalDeepLink(appUrl: string, fallbackUrl?: string, openFallbackInApp = false) {
    if (await openExternalUrl(appUrl)) return;
    Log.log("Can't handle url: ", appUrl);
    if (!fallbackUrl) return;
    if (openFallbackInApp) await openLinkWithInAppBrowser(fallbackUrl, false);
    else await openExternalUrl(fallbackUrl);
  },

  async openLocationInMap(place: string) {
    const address = mapUrl(place);
    Log.log('Opening in maps: ', address);
    await openExternalUrl(address);
  },

  async openNativeCalendarOnDate(date: Date | string) {
    const address = calendarUrl(date);
    if (!(await openExternalUrl(address))) Log.log("Can't handle calendar url: ", address);
  },
});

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
import {openOrTell} from './openOrTell';
import {openProfile} from './openProfile';

const HELD_LINK = ASYNC_STORAGE._DEEP_LINKING_STOMACH;

const open = (link: DeepLink) => openOrTell(async () => (await import('./openDeepLink')).openDeepLink(link));

/** True when the link is held until a member has signed in. The newest one counts. */
function actionOnDeepLink(link: DeepLink) {
  if (!UserController.getConnectedUserID()) {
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

/** Opens what a notice, a push message or a tap in the app names, and the ways out of the app. */
export const DeepLinkingController = withInstance({
  /** Opens the link that was held while nobody was signed in. */
  async init(isLoggedIn: boolean) {
    if (!isLoggedIn) return;
    const link = await AsyncUtils.getComplexObject<DeepLink | null>(HELD_LINK, null);
    if (link && !actionOnDeepLink(link)) await AsyncUtils.removeByKey(HELD_LINK);
  },

  actionOnDeepLink,
  openProfile,
  getWebBrowserParams,
  openLinkWithInAppBrowser,

  /** The app of another service, else its page. */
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

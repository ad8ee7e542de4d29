/*
 * Opens pages that cover the app: the terms as a native screen, the terms as a web page, and the
 * year in review. The native screen receives its text from the caller and goes straight to
 * NavigationAdapter, because it sets its own options: no back gesture and no buttons at the left
 * of the top bar. The two web pages take no arguments.
 */
import {WebAppNavigationCommands} from '@/bridge/WebAppNavigationCommands';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** The member can't use the app until they press "I AGREE". */
export const showTOSBlockingScreen = (text: string) =>
  NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: {
            name: PrivateRoutes.BlockingTOS,
            id: PrivateRoutes.BlockingTOS,
            passProps: {data: {text}},
            options: {
              popGesture: false,
              topBar: {visible: true, elevation: 0, noBorder: true, title: {text: 'Terms of service'}, leftButtons: []},
            },
          },
        },
      ],
    },
  });

/**
 * Loads the terms from a fixed URL, requested without authentication.
 */
export const showTOSWebScreen = () =>
  openModal({
    name: PrivateRoutes.WebTOS,
    passProps: {data: {requestURL: URLS._TOS, isAuthenticatedRequest: false}},
    closeId: Screens.TOS.WEB._CLOSE,
  });

/**
 * The page is named by a navigation command of the web app instead of a URL.
 */
export const showYearInReviewPage = () =>
  WebViewScreens.showDefaultWebView({
    action: WebAppNavigationCommands.goToYearInReviewPage(),
    title: 'Year in review',
    analyticsData: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'year_in_review', pageName: 'Year in review'},
    modalStyle: 'fullScreen',
  });

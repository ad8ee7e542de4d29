/*
 * Opens web content in modals, in three ways. `startWebModal` takes an address and decides whether
 * the app can show it or has to hand it to the system. `showDefaultWebView` takes a command for
 * the hosted web application and passes it to the screen, and `showFileInWebView` builds on it
 * with a ready-made command. `openShareableWebView` shows HTML that the caller supplies or creates
 * on demand.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {openExternalUrl} from '@/core/openExternalUrl';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ModalPresentationStyle} from '@/platform/navigation/types';
import {SHOWS_ANY_PAGE} from '@/platform/webView/abilities';
import {WebAppNavigationCommands} from './WebAppNavigationCommands';
import type {WebViewAction} from './WebViewActionGenerators';
import {isOwnPage, type WebPageData} from './webPage';

/**
 * This is the part that the screen itself receives, as its `data` prop.
 */
export interface WebAppPageData {
  action: WebViewAction;
  analyticsData: {mainEvent: string; eventName: string; pageName: string};
  onClose?(): void;
}

/**
 * The added fields only shape the modal. `showDefaultWebView` takes them out before it passes on
 * the rest.
 */
interface WebAppPage extends WebAppPageData {
  title: string;
  modalStyle?: ModalPresentationStyle;
  backgroundColor?: string;
}

/**
 * Goes to the screen unchanged, as its props.
 */
export interface ShareableWebData {
  /** Creates the document and returns its HTML, if `htmlSource` isn't available yet. */
  onStart?(): Promise<string>;
  htmlSource?: string;
  ctaText?: string;
  shareOptions?: object;
  shareAnalyticsParams?: object;
}

/** A phone's web view can't show these documents. It would only download them. */
const DOCUMENT = /\.pdf|\.(doc[xm]?|xls[xm]?|pptx?|csv|zip)(?=$|[?#])/i;

/** Phones only load pages of other sites over HTTPS. */
const isShownHere = (data: WebPageData) => isOwnPage(data) || (SHOWS_ANY_PAGE && /^https:/i.test(data.requestURL));

export const WebViewScreens = {
  /** Pages that the in-app browser can't show open outside the app. Returns whether the page was opened. */
  async startWebModal(data: WebPageData, modalPresentationStyle: ModalPresentationStyle = 'fullScreen') {
    // The document check comes first, so it also applies to the app's own pages. `/a.csv?x=1`
    // counts as a document but `/a.csvs/b` doesn't, because most endings must be followed by the
    // end, `?` or `#`. Only `.pdf` counts anywhere in the address. A page of another site that
    // uses plain HTTP also opens outside.
    if (DOCUMENT.test(data.requestURL) || !isShownHere(data)) return openExternalUrl(data.requestURL);
    const topBar = {
      visible: true,
      animate: false,
      title: {text: data.navTitle ?? ''},
      leftButtons: [{id: Screens.WEB.CLOSE, icon: 'close', testID: 'e2e_rules'}],
    };
    // `data` is passed on whole, so the screen gets the same object that was checked above.
    const component = {name: PrivateRoutes.Web, passProps: {data}, options: {modalPresentationStyle, topBar}};
    await NavigationAdapter.showModal({stack: {children: [{component}]}});
    return true;
  },

  // Because of the rest pattern, a field that is added to `WebAppPageData` reaches the screen
  // without a change here.
  showDefaultWebView: ({title, modalStyle = 'pageSheet', backgroundColor = Colors.WHITE._THREE, ...data}: WebAppPage) =>
    openModal({
      name: PrivateRoutes.DefaultWebView,
      passProps: {data},
      title,
      closeId: Screens.DEFAULT_WEBVIEW._CLOSE,
      options: {
        modalPresentationStyle: modalStyle,
        layout: {componentBackgroundColor: backgroundColor},
        topBar: {elevation: 1},
      },
    }),

  /** Shows a classic file that belongs to someone else. */
  showFileInWebView: (fileId: string) =>
    WebViewScreens.showDefaultWebView({
      title: 'File',
      action: WebAppNavigationCommands.goToFileWithResponse({fileId}),
      analyticsData: {mainEvent: 'load', eventName: 'not_owned_file', pageName: 'Not Owned Workspace File'},
    }),

  // Doesn't go through `openModal`, so the top bar and its close button are defined here.
  openShareableWebView: (passProps: ShareableWebData) =>
    NavigationAdapter.showModal({
      stack: {
        children: [
          {
            component: {
              name: PrivateRoutes.ShareableWeb,
              passProps,
              options: {
                modalPresentationStyle: 'fullScreen',
                layout: {componentBackgroundColor: Colors.WHITE._ONE},
                topBar: {
                  visible: true,
                  leftButtons: [{id: Screens.WEB_SHAREABLE.SCREEN._CLOSE, icon: ICON_IMAGE.NAV_BAR._CLOSE}],
                },
              },
            },
          },
        ],
      },
    }),
};

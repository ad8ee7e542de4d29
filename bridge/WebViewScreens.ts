import {Screens} from '@/constants/Screens';
import {openOutside} from '@/core/openOutside';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ModalPresentationStyle} from '@/platform/navigation/types';
import type {WebAppCommand} from './WebAppNavigationCommands';

export type WebPage = {
  requestURL: string;
  /** The page opens with the member's session; its address is then a path of the web application. */
  isAuthenticatedRequest?: boolean;
  navTitle?: string;
};

export type WebAppPage = {
  action: WebAppCommand;
  title: string;
  /** What the screen tracks when it opens. */
  analyticsData: {mainEvent: string; eventName: string; pageName: string};
  modalStyle?: ModalPresentationStyle;
  onClose?(): void;
};

/** The screens that show pages of the web. */
export const WebViewScreens = {
  /** A document is nothing for the in-app browser; the system has an app for it. */
  async startWebModal(data: WebPage, modalPresentationStyle: ModalPresentationStyle = 'fullScreen') {
    if (data.requestURL.toLowerCase().includes('.pdf')) {
      await openOutside(data.requestURL);
      return;
    }
    const topBar = {
      visible: true,
      animate: false,
      title: {text: data.navTitle ?? ''},
      leftButtons: [{id: Screens.WEB.CLOSE, icon: 'close', testID: 'e2e_rules'}],
    };
    const component = {name: PrivateRoutes.Web, passProps: {data}, options: {modalPresentationStyle, topBar}};
    await NavigationAdapter.showModal({stack: {children: [{component}]}});
  },

  /** A page of the hosted web application. */
  showDefaultWebView: ({title, modalStyle = 'pageSheet', ...data}: WebAppPage) =>
    openModal({
      name: PrivateRoutes.DefaultWebView,
      passProps: {data},
      title,
      closeId: Screens.DEFAULT_WEBVIEW._CLOSE,
      options: {modalPresentationStyle: modalStyle, topBar: {elevation: 1}},
    }),
};

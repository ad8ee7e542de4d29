import {Screens} from '@/constants/Screens';
import {openOutside} from '@/core/openOutside';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ModalPresentationStyle} from '@/platform/navigation/types';

export type WebPage = {
  requestURL: string;
  /** The page opens with the member's session; its address is then a path of the web application. */
  isAuthenticatedRequest?: boolean;
  navTitle?: string;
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
};

/*
 * Opens one of two modals, depending on the bank status of the company: the value proposition if
 * there is no bank account yet, otherwise the web view for the account. Before that, it tracks the
 * action with the page it came from and marks the session in the settings store, so both have
 * happened by the time the modal is requested.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {BankStatus} from '@/constants/BankStatus';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {rootStore} from '@/stores/rootStore';

/**
 * The title also decides the presentation: with one the modal is a page sheet, without one it
 * fills the screen. The back id is what a press on the close button reports.
 */
const open = (name: string, backId: string, title?: string) =>
  NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: {
            name,
            options: {
              modalPresentationStyle: title ? 'pageSheet' : 'fullScreen',
              layout: {componentBackgroundColor: Colors.WHITE._ONE},
              topBar: {
                visible: true,
                elevation: 0,
                title: {text: title},
                leftButtons: [{id: backId, icon: ICON_IMAGE.NAV_BAR._CLOSE, color: Colors.GREY._TWO}],
              },
            },
          },
        },
      ],
    },
  });

/** Where the bank account is added or changed. A business without one reads first what it is good for. */
export function showAddBankDetails(page: string) {
  // Read once, so that the tracked status is the one that chose the screen.
  const status = CompanyStoreController.getBankVerificationStatus();
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'connect_bank_account', {page, status});
  rootStore.settingsStore.setIsAddBankDetailsSession(true);
  return status === BankStatus._NO_BANK
    ? open(PrivateRoutes.BankAccountValuePropositionScreen, Screens.SETTINGS.BANK_ACCOUNT.VALUE_PROPOSITION._BACK)
    : open(PrivateRoutes.DefaultWebView, Screens.DEFAULT_WEBVIEW._CLOSE, 'Bank account');
}

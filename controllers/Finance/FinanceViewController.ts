/*
 * Builds the navigation options for the finance dashboard and the transactions feed, and hands
 * them to the navigation helpers. The dashboard can open with or without a screen below it, while
 * the feed needs the id of the screen it is pushed from. Both get their back button from the same
 * helper and differ in colors: a dark bar with a white arrow for the dashboard, a white bar with a
 * dark arrow for the feed.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {pushOrShow} from '@/navigation/pushOrShow';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {screenLayout} from '@/navigation/screenLayout';

const {DASHBOARD, TRANSACTIONS_FEED} = Screens.TOOLS.FINANCE;

/**
 * Returns a part of the `topBar` options that callers spread in. It sets the whole `leftButtons`
 * list, so a list given earlier in the same object would be replaced.
 */
const backButton = (id: string, testID: string, color: string) => ({
  leftButtons: [{id, testID, icon: ICON_IMAGE.NAV_BAR._BACK, color}],
});

export const FinanceViewController = {
  /** Opens on top of the code screen `componentId`, or as a modal if no code was needed. */
  showFinanceDashboardScreen: (componentId?: string) =>
    pushOrShow(
      componentId,
      screenLayout(PrivateRoutes.FinanceDashboard, undefined, {
        modalPresentationStyle: 'fullScreen',
        statusBar: DESIGN.STATUS_BAR._DARK,
        topBar: {
          visible: true,
          elevation: 0,
          background: {color: NewBrandColors._OFF_BLACK._ONE},
          title: {...DESIGN._WHITE_TITLE, text: 'Finance'},
          ...backButton(DASHBOARD._BACK, TestIds.FINANCE_DASHBOARD._BACK_BUTTON, Colors.WHITE._ONE),
        },
      }),
    ),

  // Dismisses a modal and does not pop a single screen.
  closeFinanceDashboardScreen: (componentId: string, source: string) =>
    NavigationAdapter.dismissModal(componentId, source),

  // The layout sits inside `component` here, whereas pushOrShow takes it directly. In the title,
  // `color` must follow the spread, or a color in the shared style would win.
  showTransactionsFeedScreen: (componentId: string) =>
    NavigationAdapter.push(componentId, {
      component: screenLayout(PrivateRoutes.FinanceTransactionsFeed, undefined, {
        modalPresentationStyle: 'fullScreen',
        topBar: {
          visible: true,
          elevation: 0,
          background: {color: Colors.WHITE._ONE},
          title: {...DESIGN._TITLE, color: NewBrandColors._OFF_BLACK._ONE, text: 'Transactions'},
          ...backButton(
            TRANSACTIONS_FEED._BACK,
            TestIds.TRANSACTIONS_FEED._BACK_BUTTON,
            NewBrandColors._OFF_BLACK._ONE,
          ),
        },
      }),
    }),
};

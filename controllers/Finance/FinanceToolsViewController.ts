import {WebAppNavigationCommands} from '@/bridge/WebAppNavigationCommands';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';

const {_PAYMENTS, _PROFIT_AND_LOSS, _REPORTS} = ANALYTICS_PAGES.FINANCE;

const show = (title: string, action: keyof typeof WebAppNavigationCommands, eventName: string, pageName = title) =>
  WebViewScreens.showDefaultWebView({
    title,
    action: WebAppNavigationCommands[action](),
    analyticsData: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName, pageName},
  });

/** The money side of the business, shown by the web application. */
export const FinanceToolsViewController = {
  showPaymentsTool: () => show('Payments', 'goToPayments', _PAYMENTS),
  showProfitAndLossTool: () => show('Profit & Loss', 'goToProfitAndLoss', _PROFIT_AND_LOSS, 'Bookkeeping'),
  showReportsTool: () => show('Reports', 'goToReports', _REPORTS),
};

/*
 * Each method builds a navigation command and hands it to `show`, which opens it in the default
 * web view together with the data of a load event for analytics.
 */
import {WebAppNavigationCommands} from '@/bridge/WebAppNavigationCommands';
import type {WebViewAction} from '@/bridge/WebViewActionGenerators';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';

const {_PAYMENTS, _PROFIT_AND_LOSS, _REPORTS} = ANALYTICS_PAGES.FINANCE;

/**
 * The title doubles as the page name in analytics unless `pageName` is given: the screen titled
 * `Profit & Loss` is reported as `Bookkeeping`, while `Payments` is reported under its own title.
 */
const show = (title: string, action: WebViewAction, eventName: string, pageName = title) =>
  WebViewScreens.showDefaultWebView({
    title,
    action,
    analyticsData: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName, pageName},
  });

/** Opens the web application's screens for payments, bookkeeping and reports. */
export const FinanceToolsViewController = {
  showPaymentsTool: () => show('Payments', WebAppNavigationCommands.goToPayments(), _PAYMENTS),
  showProfitAndLossTool: () =>
    show('Profit & Loss', WebAppNavigationCommands.goToProfitAndLoss(), _PROFIT_AND_LOSS, 'Bookkeeping'),
  showReportsTool: () => show('Reports', WebAppNavigationCommands.goToReports(), _REPORTS),
};

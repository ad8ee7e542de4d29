/*
 * Opens the dashboard directly if no phone code is required or the customer token is still valid,
 * and the code screen otherwise. The tap is tracked with the chosen destination before that screen
 * opens.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {TwoFactorScreens} from '@/controllers/TwoFactor/TwoFactorScreens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

export async function openBanking() {
  // Imported on demand, so loading this module does not load the finance controllers. Both imports
  // run in parallel.
  const [{FinanceController}, {FinanceViewController}] = await Promise.all([
    import('./FinanceController'),
    import('./FinanceViewController'),
  ]);
  const isOpen = !FinanceController.is2FAEnabled() || FinanceController.hasValidCustomerToken();
  const {_DASHBOARD, _TWO_FACTOR_AUTH} = ANALYTICS_PAGES.FINANCE;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, isOpen ? _DASHBOARD : _TWO_FACTOR_AUTH, {
    page: ANALYTICS_PAGES._TOOLS,
  });
  await (isOpen ? FinanceViewController.showFinanceDashboardScreen() : TwoFactorScreens.showFinance2FA());
}

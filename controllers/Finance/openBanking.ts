import {TwoFactorScreens} from '@/controllers/TwoFactor/TwoFactorScreens';

/** The member's bank account, behind a code where that is switched on. */
export async function openBanking() {
  const [{FinanceController}, {FinanceViewController}] = await Promise.all([
    import('./FinanceController'),
    import('./FinanceViewController'),
  ]);
  const isOpen = !FinanceController.is2FAEnabled() || FinanceController.hasValidCustomerToken();
  await (isOpen ? FinanceViewController.showFinanceDashboardScreen() : TwoFactorScreens.showFinance2FA());
}

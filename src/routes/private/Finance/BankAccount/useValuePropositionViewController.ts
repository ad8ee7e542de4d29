/*
 * Decides where the member goes from the value proposition screen: out, to the fee comparison, or
 * on to the bank account setup. The setup may be interrupted by a login, and an app event then
 * resumes it at email verification, so the event listener and the start button share verifyEmail.
 */
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {URLS} from '@/constants/AppConstants/URLS';
import {Screens} from '@/constants/Screens';
import {showPrepareFewThings} from '@/controllers/Finance/bankAccountScreens';
import {SecurityNumberController} from '@/controllers/SecurityNumber/SecurityNumberController';
import {SecurityNumberData} from '@/controllers/SecurityNumber/SecurityNumberData';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';

const {_CONTINUE_WITH_ADD_SECURITY_NUMBER} = EVENT.BANK_ACCOUNT.SECURITY_PHONE_NUMBER;

export function useValuePropositionViewController(componentId: string) {
  const close = () => NavigationAdapter.dismissModal(componentId, 'BankAccountValuePropositionScreen');
  useNavigationScreen(componentId, undefined, close, buttonId => {
    if (buttonId === Screens.SETTINGS.BANK_ACCOUNT.VALUE_PROPOSITION._BACK) close();
  });

  const verifyEmail = () => SecurityNumberController.continueToEmailCodeVerification(componentId);
  useAppEvent(_CONTINUE_WITH_ADD_SECURITY_NUMBER, verifyEmail); // sent after the member has signed in again

  return {
    onPressCompareTxn: () =>
      void WebViewScreens.startWebModal({requestURL: URLS._COMPARE_TXN, isAuthenticatedRequest: false}, 'pageSheet'),

    /** Payouts need a phone number to which security codes can be sent, so the member must add one first. */
    onGetStartedPressed() {
      // The order of these checks counts. A known phone number skips login and verification
      // altogether. Without one, a needed login comes first, and this press does nothing more;
      // verifyEmail then runs from the event above.
      if (SecurityNumberData.getPhoneNumberForTwoFactorAuth()) void showPrepareFewThings(componentId);
      else if (SecurityNumberController.isNeededLogin()) void SecurityNumberController.handleLogin();
      else void verifyEmail();
    },
  };
}

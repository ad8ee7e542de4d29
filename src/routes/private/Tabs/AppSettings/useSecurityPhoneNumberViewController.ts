/*
 * Supplies the stored security phone number and the handlers to add or edit it. Adding logs the
 * member in first if needed, and otherwise goes straight to the email code.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SecurityNumberController} from '@/controllers/SecurityNumber/SecurityNumberController';
import {SecurityNumberData} from '@/controllers/SecurityNumber/SecurityNumberData';
import {SettingsViewActions} from '@/controllers/Settings/SettingsViewActions';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

function begin(page: 'add_security_number' | 'edit_security_number') {
  // Must come before the flow starts. While this flag is true, the listener in
  // `useNewAppSettingsViewController` ignores the event to continue adding a number.
  SettingsViewActions.setIsAddBankDetailsSession(false);
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, page, {page});
}

export const useSecurityPhoneNumberViewController = () => ({
  phoneNumberForTwoFactorAuth: SecurityNumberData.getPhoneNumberForTwoFactorAuth(),

  onPressAddSecurityNumber() {
    begin('add_security_number');
    if (SecurityNumberController.isNeededLogin()) void SecurityNumberController.handleLogin();
    else void SecurityNumberController.continueToEmailCodeVerification();
  },

  onPressEditSecurityNumber() {
    begin('edit_security_number');
    void SecurityNumberController.editSecurityPhoneNumber();
  },
});

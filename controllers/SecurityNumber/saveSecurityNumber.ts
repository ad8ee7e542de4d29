/*
 * Sends the new phone number together with the code that the member typed earlier, which waits in
 * `userStore` until then. On success the number from the response goes into the store through
 * `SecurityNumberData`. On failure the error text is set, the screen goes back and the error is
 * passed on to the caller.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TwoFactorService} from '@/controllers/TwoFactor/TwoFactorService';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorDetails} from '@/core/RequestError';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {rootStore} from '@/stores/rootStore';
import {SecurityNumberData} from './SecurityNumberData';

/**
 * The text of a `QNTwoFactorAuthDosError` is shown as the server wrote it. If that message is
 * empty, the general text at the end is used instead.
 */
function errorTextFor(failure: unknown) {
  const {type, message} = errorDetails(failure);
  if (type === 'QNTwoFactorAuthError') return 'Verification code is incorrect. Try again or get a new code.';
  if (type === 'QNTwoFactorAuthDosError' && message) return String(message);
  return 'An error occurred please try again, please try again or get a new code';
}

/** The server checks the code only now, so a failure leads back to the screen where the member has typed it. */
export async function saveSecurityNumber(
  phoneNumber: string,
  onBack: () => void,
  setCodeInputError: (error: string) => void,
) {
  const {id, securityPhoneNumberCodeKey, securityPhoneNumberCode} = rootStore.userStore;
  // This has to be read before the request, because success stores a number. Read afterwards, a
  // first number would be reported as 'edit_security_number' too.
  const page = SecurityNumberData.getPhoneNumberForTwoFactorAuth() ? 'edit_security_number' : 'add_security_number';
  const track = (event: string) =>
    QNAnalyticsController.newTrackWithProperties(event, 'update_security_number', {page});

  track(ANALYTICS_EVENT_NAMES._ACTION);
  LoadingViewController.showLoading();
  try {
    // The name of the field for the code is itself a value in the store, hence the computed key.
    const response = await TwoFactorService.updatePhoneNumberFor2fa(id ?? '', {
      [securityPhoneNumberCodeKey]: securityPhoneNumberCode,
      phone_number_for_two_factor_auth: phoneNumber,
    });
    // The number is taken from the response and not from `phoneNumber`, since the store keeps the
    // server's format.
    SecurityNumberData.setPhoneNumberForTwoFactorAuth(response.phone_number_for_two_factor_auth);
    track(ANALYTICS_EVENT_NAMES._SUCCESS);
  } catch (failure) {
    setCodeInputError(errorTextFor(failure));
    onBack();
    // The caller still learns of the failure, and `finally` removes the loading view before the
    // error reaches it.
    throw failure;
  } finally {
    LoadingViewController.dismissLoading();
  }
}

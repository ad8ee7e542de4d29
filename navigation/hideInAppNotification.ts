import {EVENT} from '@/constants/AppConstants/EVENT';
import {hideMessageBars} from '@/navigation/messageBarHides';
import {hideSnackbarAndroid} from '@/navigation/snackbar';
import {IS_ANDROID} from '@/platform/device';

/**
 * Hides the given message, or without one the message on the screen. Uploads, messages in the top bar and
 * "No internet connection" stay.
 */
export function hideInAppNotification(notification?: {hide(): unknown}) {
  if (notification) {
    notification.hide();
  } else if (IS_ANDROID) {
    hideSnackbarAndroid();
  } else {
    hideMessageBars(EVENT.MESSAGE_BAR._HIDE);
    hideMessageBars(EVENT.IN_APP_NOTIFICATION._STATUS_BAR);
  }
}

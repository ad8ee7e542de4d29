import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {openIntercomMessageComposer} from '@/core/openIntercomMessageComposer';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';

/** Opens a finished message to the support team, which removes accounts. The member only has to send it. */
export function askForAnAccountRemoval() {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'remove_account_request');
  const {name, email} = UserController.getConnectedUser();
  openIntercomMessageComposer(
    [
      'Permanently remove my account.',
      'Please permanently delete all my personal and business information, as well as my Quillnest account.',
      'I understand that my current Quillnest account cannot be restored after it’s been deleted.',
      `Thanks,\n${name}\n${email}`,
    ].join('\n\n'),
  );
}

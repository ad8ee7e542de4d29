/*
 * Reads and changes the member's switches for groups of push messages. The two functions depend on
 * each other: reading goes through the `load` of the sender, and the sender reads the settings
 * again when an update fails.
 */
import {MobileNotification} from '@/constants/MobileNotification';
import {SettingsViewActions} from '@/controllers/Settings/SettingsViewActions';
import {DatadogLogger} from '@/core/DatadogLogger';
import {sendLatest} from '@/core/sendLatest';
import {UserService} from '@/core/UserService';
import {UserController} from '@/model/controllers/UserController';

type SettingsResponse = {push_notification_settings?: {push_notification_groups?: Record<string, boolean>}};

/**
 * A function and not a constant, so that each request uses the member who is connected at that
 * moment.
 */
const userId = () => UserController.getConnectedUserID() ?? '';

/** After a failure, the earlier settings stay. */
export async function getMobilePushNotificationState() {
  try {
    const response: SettingsResponse = await toggleMobilePushNotificationInServer.load(() =>
      UserService.getUserPushNotificationSettings(userId()),
    );
    const groups = response.push_notification_settings?.push_notification_groups;
    if (!groups) return;
    // Only an explicit false disables a group. One that the response doesn't mention counts as
    // enabled, and the new set replaces the earlier one.
    const disabled = Object.values(MobileNotification).filter(group => groups[group] === false);
    SettingsViewActions.setMobileNotificationDisabledSet(new Set(disabled));
  } catch (error) {
    DatadogLogger.log('get_mobile_push_notification_state', 'Error', {error});
  }
}

/** Changes the switch at once, and changes it back if the server doesn't accept it. */
export const toggleMobilePushNotificationInServer = sendLatest<MobileNotification>({
  show: SettingsViewActions.setSingleMobileNotification,
  send: (group, isActive) => UserService.updateUserPushNotificationSettings(userId(), group, isActive),
  // The switch isn't simply flipped back: the server's settings are loaded and decide what is
  // shown.
  onFailure(_group, error) {
    DatadogLogger.log('toggle_mobile_push_notification', 'Error', {error});
    return getMobilePushNotificationState();
  },
});

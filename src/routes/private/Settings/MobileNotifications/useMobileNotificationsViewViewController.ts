/*
 * Connects the notification switches to the saved settings and the server. The state is requested
 * on mount, and each render derives from the settings controllers whether a switch is on and
 * usable. A toggle is tracked and sent to the server without keeping a copy in React state.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import type {MobileNotification} from '@/constants/MobileNotification';
import {Screens} from '@/constants/Screens';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {PushNotificationSettingsActions} from '@/controllers/Settings/PushNotificationSettingsActions';
import {SettingsViewActions} from '@/controllers/Settings/SettingsViewActions';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

export interface MobileNotificationsProps {
  componentId: string;
  source?: string;
}

const page = 'mobile_notifications_view';

export function useMobileNotificationsViewViewController({componentId, source}: MobileNotificationsProps) {
  // Used twice below: as the screen's back handler and for the button with the _BACK id, so both
  // pop the same screen.
  const onBack = () => NavigationAdapter.pop(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: page},
    onBack,
    buttonId => buttonId === Screens.TABS.SETTINGS._MOBILE_NOTIFICATIONS._BACK && onBack(),
  );
  useOnMount(() => void PushNotificationsController.getMobilePushNotificationState());

  const isAllowed = SettingsViewActions.getIsPushEnabled();
  return {
    isAllowed,
    // The settings are kept as "disabled", hence the negation. With the permission, a group that
    // is not disabled is on; without it, every group shows as off, whatever was saved.
    isOn: (group: MobileNotification) => isAllowed && !SettingsViewActions.getIsMobileNotificationDisabled(group),
    /** Without the system's permission, the switches are disabled, and a tap on a row asks for the permission. */
    onRowPress: isAllowed
      ? undefined
      : () => void PushNotificationSettingsActions.showNotificationSettingsActionSheet(),

    onToggle(group: MobileNotification, toggled_to: boolean) {
      // Tracked before the request is started, so the tap is counted even when the server call
      // fails.
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._CLICK, 'push_notification_toggle', {
        page,
        source,
        type: group,
        toggled_to,
      });
      void PushNotificationsController.toggleMobilePushNotificationInServer(group, toggled_to);
    },
  };
}

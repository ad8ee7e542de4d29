/*
 * Fills the notification list when it has no items, with one of two texts. Which one depends on
 * whether the device has a push token, and that is checked when the screen becomes visible.
 */
import {useEffect, useState} from 'react';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {PushNotificationSettingsActions} from '@/controllers/Settings/PushNotificationSettingsActions';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {useIsScreenVisible} from '@/src/app/Components/screens/useIsScreenVisible';
import picture from '@/src/assets/illustrations/empty-notifications.svg';

/** Without push messages the list stays empty, so the member can turn them on here. */
export function NotificationsCenterEmptyView({componentId}: {componentId: string}) {
  const isVisible = useIsScreenVisible(componentId);
  // Starts as true, so the "OFF" text doesn't flash up before the check has answered.
  const [isPushEnabled, setPushEnabled] = useState(true);

  // Visibility is the dependency, so a token gained or lost while the screen was hidden is noticed
  // on return.
  useEffect(() => {
    if (isVisible) void PushNotificationsController.hasDeviceToken().then(setPushEnabled);
  }, [isVisible]);

  return isPushEnabled ? (
    <EmptyState
      picture={picture}
      title="No notifications"
      text={'Stay tuned! Your payment and\nother notifications will show here'}
    />
  ) : (
    <EmptyState
      picture={picture}
      title="Notifications are OFF"
      text={'Without permission to send you\npush notifications we can’t show\nyour notification history ;('}
      button={{
        text: 'TURN NOTIFICATIONS ON',
        // The switch is in the phone's own settings, so this only leads there and changes no state
        // here.
        onPress: () => void PushNotificationSettingsActions.viewAppNativeSettings(),
      }}
    />
  );
}

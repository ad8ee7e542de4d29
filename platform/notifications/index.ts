/*
 * Connects the app's notifications to expo-notifications. Loading the module sets the handler that
 * decides what the system shows while the app is open; the exported object then translates calls,
 * events and results between the two. Push messages and the app's own notifications arrive through
 * the same events, so `isPushed` tells them apart by their trigger.
 */
import * as Native from 'expo-notifications';
import {throttleProgress} from './throttleProgress';
import type {Notifications, NotificationVisibility, PushMessage} from './types';

const VISIBILITY: Record<NotificationVisibility, Native.AndroidNotificationVisibility> = {
  public: Native.AndroidNotificationVisibility.PUBLIC,
  private: Native.AndroidNotificationVisibility.PRIVATE,
  secret: Native.AndroidNotificationVisibility.SECRET,
};

/**
 * A trigger can be null or lack a type, so both are checked before the comparison.
 */
const isPushed = ({request}: Native.Notification) =>
  !!request.trigger && 'type' in request.trigger && request.trigger.type === 'push';

// While the app is open, it shows push messages itself. Its own notifications go to the system's notification tray.
Native.setNotificationHandler({
  handleNotification: async notification => ({
    shouldShowBanner: !isPushed(notification),
    shouldShowList: !isPushed(notification),
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
});

/**
 * Absent texts come as null here but are optional in PushMessage, so they become undefined.
 */
const messageOf = ({request: {identifier, content}}: Native.Notification): PushMessage => ({
  id: identifier,
  title: content.title ?? undefined,
  body: content.body ?? undefined,
  data: content.data ?? {},
});

export const notifications: Notifications = {
  isBannerAboveSheets: false,

  async createChannel({id, name, visibility, sound}) {
    await Native.setNotificationChannelAsync(id, {
      name,
      importance: Native.AndroidImportance.DEFAULT,
      lockscreenVisibility: visibility && VISIBILITY[visibility],
      sound: sound === 'no_sound' ? null : sound,
    });
    return id;
  },

  display: throttleProgress(async ({id, channelId, title, body, data, color, isOngoing, isAutoCancel}) => {
    // The trigger names just a channel and no time, so the notification appears at once. A later
    // call with the same id replaces it.
    await Native.scheduleNotificationAsync({
      identifier: id,
      content: {title, body, data, color, sticky: isOngoing, autoDismiss: isAutoCancel},
      trigger: {channelId},
    });
  }),

  cancel: id => Native.dismissNotificationAsync(id),
  cancelAll: () => Native.dismissAllNotificationsAsync(),

  permission: async () => (await Native.getPermissionsAsync()).status,
  requestPermission: async () => (await Native.requestPermissionsAsync()).status,

  pushToken: async () => (await Native.getDevicePushTokenAsync()).data,

  unregister: () => Native.unregisterForNotificationsAsync(),

  onPushToken(listener) {
    const subscription = Native.addPushTokenListener(token => listener(token.data));
    return () => subscription.remove();
  },

  onMessage(listener) {
    // The app's own notifications raise this event too; without the check, those it displays would
    // come back as messages.
    const subscription = Native.addNotificationReceivedListener(notification => {
      if (isPushed(notification)) listener(messageOf(notification));
    });
    return () => subscription.remove();
  },

  onOpened(listener) {
    // Not filtered by `isPushed`: a tap on one of the app's own notifications is reported too.
    const subscription = Native.addNotificationResponseReceivedListener(({notification}) =>
      listener(messageOf(notification)),
    );
    return () => subscription.remove();
  },

  async openedAtStart() {
    const response = Native.getLastNotificationResponse();
    return response ? messageOf(response.notification) : null;
  },

  setBadge: async count => void (await Native.setBadgeCountAsync(count)),
};

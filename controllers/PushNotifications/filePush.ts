import {NotificationsController} from '@/controllers/Notifications/NotificationsController';
import type {Push} from './parsePush';

const {getNotificationById, getNewNotifications, setNotificationSeenStatus} = NotificationsController;

/** Puts a message into the notifications tab. Who has opened it has read it. */
export async function filePush({data, text, isOpened}: Push) {
  const record = await NotificationsController.addNotificationFromPush({data, _data: {extra: data}}, text);
  if (record && isOpened) await setNotificationSeenStatus(record, true);
}

/** It may have come in before this start. */
export async function markSeen(notificationId: string) {
  if (!notificationId) return;
  if (!getNotificationById(notificationId)) await getNewNotifications(false, 0);
  const notification = getNotificationById(notificationId);
  if (notification && !notification.isSeen) await setNotificationSeenStatus(notification, true);
}

/*
 * Connects push messages to the notifications list: one function adds a message to it, the other
 * marks an entry as seen.
 */
import {NotificationsController} from '@/controllers/Notifications/NotificationsController';
import type {Push} from './parsePush';

const {getNotificationById, getNewNotifications, setNotificationSeenStatus} = NotificationsController;

/**
 * A message that is already opened is also marked as seen, provided that adding it gave a record.
 */
export async function filePush({data, text, isOpened}: Push) {
  const record = await NotificationsController.addNotificationFromPush({data, _data: {extra: data}}, text);
  if (record && isOpened) await setNotificationSeenStatus(record, true);
}

/** The notification may have arrived before this start of the app, and not be loaded yet. */
export async function markSeen(notificationId: string) {
  if (!notificationId) return;
  if (!getNotificationById(notificationId)) await getNewNotifications(false, 0);
  // Looked up again, since the load may have brought it. If it is still missing, nothing happens.
  const notification = getNotificationById(notificationId);
  if (notification && !notification.isSeen) await setNotificationSeenStatus(notification, true);
}

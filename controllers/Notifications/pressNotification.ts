/*
 * Handles a tap on an item of the notifications list. It tracks the tap, starts the handler that
 * `notificationPresses` has for the type, and then marks the notification as seen if it wasn't
 * yet.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import type {NotificationType} from '@/constants/NotificationTypes';
import {openWithFailureNotice} from '@/controllers/App/openWithFailureNotice';
import {DatadogLogger} from '@/core/DatadogLogger';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {hotLeadOf} from './inquiryTexts';
import {NotificationsController} from './NotificationsController';
import {notificationPresses} from './notificationPresses';
import type {NonRealmNotification} from './notificationRecord';

export async function pressNotification(notification: NonRealmNotification) {
  const {type = '', dataProps: data, isSeen} = notification;
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'notification_item', {
    page: ANALYTICS_PAGES.NOTIFICATIONS_CENTER,
    type,
    subtype: hotLeadOf(data),
    workspace_id: data.workspaceId,
  });
  // The type comes from the server and may be unknown. `hasOwn` also keeps a name such as
  // "toString" from matching an inherited method.
  if (Object.hasOwn(notificationPresses, type)) {
    const kind = type as NotificationType;
    // Not awaited, so marking as seen doesn't wait until the screen has opened.
    void openWithFailureNotice(() => notificationPresses[kind](data, kind));
  } else {
    DatadogLogger.log('Notification pressed but no action found', 'Warning', {type});
  }
  if (!isSeen) await NotificationsController.setNotificationSeenStatus(notification, true);
}

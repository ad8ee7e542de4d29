/*
 * Opens what a tapped notification is about: a file, a payment, a meeting, the tasks or the year
 * in review. The methods take the notification's loosely typed data and read the IDs they need
 * with `textOf`, then leave the display to the feature's own controller.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {type NotificationData, textOf} from './notificationData';
import {showPaymentOf} from './showPaymentOf';

export const NotificationItemOpeners = {
  onShowFlowNotificationPressed(type: string, data: NotificationData) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'flow_notification', {
      type,
      page: 'notifications_center',
    });
    // The options are fixed: a file from the notifications opens on its own, as a modal.
    return showFlow({
      flowId: textOf(data, 'flowId'),
      workspaceId: textOf(data, 'workspaceId'),
      isOpeningStandaloneFile: true,
      isModal: true,
      hideAttachButton: false,
      isFromContractSignedPush: false,
    });
  },

  onShowPaymentNotificationPressed: (data: NotificationData) => showPaymentOf(data),

  showMeeting: (data: NotificationData, source: string) =>
    CalendarViewController.showMeeting({...data, id: textOf(data, 'id', 'sessionId')}, {source}),

  onTaskNotificationPressed: (type: string, data: NotificationData) =>
    TasksViewController.viewTasks(type, textOf(data, 'workspaceId')),

  async onYearInReviewPressed() {
    // Imported on the tap, so the tools' code isn't loaded together with the notifications.
    const {ToolsGrid} = await import('@/controllers/Tools/ToolsGrid');
    ToolsGrid.openYearInReview();
  },
};

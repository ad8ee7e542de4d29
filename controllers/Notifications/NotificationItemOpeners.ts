import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {PaymentViewActions} from '@/controllers/ClassicFiles/PaymentViewActions';
import {FlowAnalyticsEvents, FlowAnalyticsEventTypes} from '@/controllers/SmartFiles/flowAnalytics';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import {AnalyticsController} from '@/core/AnalyticsController';
import {AnalyticsPageProps} from '@/core/AnalyticsPageProps';
import {type NotificationData, textOf} from './notificationData';

type ShownPayment = Parameters<typeof PaymentViewActions.showPayment>[0];

/** What a notification, or a push message, is about. */
export const NotificationItemOpeners = {
  onShowFlowNotificationPressed(type: string, data: NotificationData) {
    const {notificationsCenter} = AnalyticsPageProps;
    const record = notificationsCenter({innerProps: {type}});
    AnalyticsController.log(FlowAnalyticsEventTypes.action(FlowAnalyticsEvents.flowNotification(record)));
    return showFlow({
      flowId: textOf(data, 'flowId'),
      workspaceId: textOf(data, 'workspaceId'),
      isOpeningStandaloneFile: true,
      isModal: true,
      hideAttachButton: false,
      isFromContractSignedPush: false,
    });
  },

  /** Of a classic file. */
  onShowPaymentNotificationPressed: (data: NotificationData) => PaymentViewActions.showPayment(data as ShownPayment),

  /** Smart files name the client and the project otherwise. */
  showFlowPayment: (data: NotificationData) =>
    PaymentViewActions.showPayment({
      clientFullName: data.clientName,
      eventName: data.projectName,
      paymentIndex: 1,
      ...data,
    } as unknown as ShownPayment),

  showMeeting: (data: NotificationData, source: string) =>
    CalendarViewController.showMeeting({...data, id: textOf(data, 'id', 'sessionId')}, {source}),

  onTaskNotificationPressed: (type: string, data: NotificationData) =>
    TasksViewController.viewTasks(type, textOf(data, 'workspaceId')),

  async onYearInReviewPressed() {
    const {ToolsGrid} = await import('@/controllers/Tools/ToolsGrid');
    ToolsGrid.openYearInReview();
  },
};

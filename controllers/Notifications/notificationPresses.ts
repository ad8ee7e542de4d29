/*
 * Decides what a tap on a notification does, by its type. The table at the end maps each
 * `NotificationType` to a handler that gets the notification's data and its type. Most of the
 * small handlers take one id out of the data with `textOf` and pass it on as a deep link, while
 * the others hand over to `NotificationItemOpeners`. `pressNotification` looks up the handler and
 * calls it.
 */
import type {NotificationType} from '@/constants/NotificationTypes';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {showExpenseCategorizationSheet} from '@/controllers/Finance/showExpenseCategorizationSheet';
import {NotificationItemOpeners} from './NotificationItemOpeners';
import {type NotificationData, textOf} from './notificationData';
import {opportunityIdsOf} from './opportunityTexts';

type Press = (data: NotificationData, type: NotificationType) => unknown;

const {actionOnDeepLink} = DeepLinkingController;
/**
 * These two take the type first and the data second, so `flow` and `task` swap the arguments. They
 * are also called without their object, so they can't rely on `this`.
 */
const {onShowFlowNotificationPressed, onTaskNotificationPressed, ...openers} = NotificationItemOpeners;

const flow: Press = (data, type) => onShowFlowNotificationPressed(type, data);
const task: Press = (data, type) => onTaskNotificationPressed(type, data);
const project: Press = data => actionOnDeepLink({workspace: textOf(data, 'workspaceId')});
const inquiry: Press = data => actionOnDeepLink({workspace: textOf(data, 'workspaceId'), isNewInquiry: true});
const meeting: Press = data => openers.showMeeting(data, 'notification_center');
const classicFile: Press = data => actionOnDeepLink({workspaceFile: textOf(data, 'fileId')});
const profile: Press = data => actionOnDeepLink({networkProfileId: textOf(data, 'userId')});
const opportunity: Press = data => actionOnDeepLink({opportunityId: textOf(data, 'opportunityId')});

/**
 * Because this is a `Record` over `NotificationType`, a type without an entry here doesn't
 * compile. At run time a type can still be unknown, so callers have to check for the key first.
 */
export const notificationPresses: Record<NotificationType, Press> = {
  flow_viewed: flow,
  flow_submitted: flow,
  flow_completed: flow,
  flow_signature_collected: flow,
  flow_countersign_ready: flow,
  flow_awaiting_countersign: flow,
  flow_contract_complete: flow,
  public_flow_submitted: flow,
  flow_service_selected: flow,
  flow_service_selection_changes: flow,
  flow_automatically_created_by_selected_service: flow,
  flow_payment_received: openers.onShowPaymentNotificationPressed,
  payment_received: openers.onShowPaymentNotificationPressed,
  new_inquiry: inquiry,
  new_hot_inquiry: inquiry,
  new_feed_message: project,
  session_canceled: project,
  session_scheduled: meeting,
  session_rescheduled: meeting,
  brochure_package_selected: classicFile,
  agreement_signed: classicFile,
  questionnaire_submitted: classicFile,
  proposal_viewed: classicFile,
  network_connection_request: profile,
  network_connection_approval: profile,
  hyper_relevant_opportunity(data, type) {
    // Two or more ids open together. With ['a'], or without a list, `opportunityIdsOf` gives
    // undefined and the tap opens the single `opportunityId` instead.
    const opportunityIds = opportunityIdsOf(data);
    return opportunityIds ? actionOnDeepLink({opportunityIds}) : opportunity(data, type);
  },
  reader_comment_on_opportunity: opportunity,
  author_comment_on_opportunity: opportunity,
  connection_posted_opportunity: opportunity,
  project_task: task,
  general_task: task,
  finance_app_expense: showExpenseCategorizationSheet,
  year_in_review: openers.onYearInReviewPressed,
};

/*
 * Maps the type of a push message to the code that handles it. Most handlers are built by small
 * factories: one hands the message to `present`, which shows a banner or opens the screen, one
 * acts only on opened messages, and one applies a change to a project without showing anything.
 * Two tables hold the handlers, and the table in which a type stands decides whether
 * `dispatchPush` tracks its messages.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SHOW_WORKSPACE} from '@/constants/AppConstants/SHOW_WORKSPACE';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import {showExpenseCategorizationSheet} from '@/controllers/Finance/showExpenseCategorizationSheet';
import {NotificationsController} from '@/controllers/Notifications/NotificationsController';
import {textOf} from '@/controllers/Notifications/notificationData';
import {showWorkspaceWithJsonData} from '@/controllers/Projects/openProject';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import {isRecord} from '@/core/isRecord';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {TestFairyController} from '@/core/TestFairyController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {isCanHandlePush} from './ownChanges';
import type {Push} from './parsePush';
import {type Presentation, present} from './present';
import {presentInquiry} from './presentInquiry';
import {presentPayment} from './presentPayment';

type Handle = (push: Push) => unknown;

const presents =
  (presentation: Presentation): Handle =>
  push =>
    present(push, presentation);

/**
 * In the foreground, a message of another company is dropped without a banner. Once opened it
 * isn't, because `present` then passes no company to the check, and the member is asked to switch
 * instead.
 */
const flow = presents({
  isEchoDropped: true,
  isSilentElsewhere: true,
  open({type, data}) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'flow_notification', {page: 'push'});
    return showFlow({
      flowId: textOf(data, 'flow_id'),
      workspaceId: textOf(data, 'workspace_id'),
      isModal: true,
      isOpeningStandaloneFile: true,
      isFromContractSignedPush: type === 'flow_contract_complete',
    });
  },
});

const openMeeting = ({data}: Push) =>
  CalendarViewController.showMeeting({id: textOf(data, 'session_id')}, {source: 'push_notification'});

/**
 * Shared by several types, and the base of `email`, so a change here affects them all.
 */
const project: Presentation = {
  isEchoDropped: true,
  isOfProject: true,
  open: ({data}) => showWorkspaceWithJsonData(data, 'push', {selectedView: SHOW_WORKSPACE.OPENED_ON._FEED}),
};

const email = presents({
  ...project,
  // Without a name this returns an empty text, and `present` then falls back to the text of the
  // message.
  text({data}) {
    const name = textOf(data, 'full_name');
    return name && `New message from ${name}`;
  },
});

const classicFile = presents({isEchoDropped: true, open: ({data}) => showFile(textOf(data, 'file_id'))});

const profile = presents({
  // A message without a user leads to the member's own profile.
  open: ({data}) =>
    DeepLinkingController.actionOnDeepLink({
      networkProfileId: textOf(data, 'user_id') || (UserController.getConnectedUserID() ?? ''),
    }),
});

const task = presents({open: ({type, data}) => TasksViewController.viewTasks(type, textOf(data, 'workspaceId'))});

/** No banner is shown for these messages while the app is in the foreground. */
const whenOpened =
  (open: Handle): Handle =>
  push =>
    push.isOpened && open(push);

const referral = whenOpened(() => DeepLinkingController.actionOnDeepLink({goReferral: true, source: 'push'}));

/**
 * The list wins over the single id: [12, 15] is passed on as ['12', '15']. An empty list falls
 * through to `opportunity_id`, and with neither nothing opens.
 */
const opportunity = whenOpened(({data}) => {
  const {opportunity_ids: ids} = data;
  const opportunityId = textOf(data, 'opportunity_id');
  if (Array.isArray(ids) && ids.length) DeepLinkingController.actionOnDeepLink({opportunityIds: ids.map(String)});
  else if (opportunityId) DeepLinkingController.actionOnDeepLink({opportunityId});
});

/** Applies a change to a project that somebody else, or another device, has made. */
const projectChange =
  (change: (workspaceId: string, push: Push) => unknown): Handle =>
  push => {
    const workspaceId = textOf(push.data, 'workspace_id');
    // The check uses up the remembered change. If the member archives a project and the echo comes
    // 3 seconds later, it is ignored, but a further message about that project is applied. The
    // company is passed even for opened messages, so changes in another company are left out.
    if (isCanHandlePush(workspaceId, textOf(push.data, 'company_id'))) return change(workspaceId, push);
  };

/**
 * The keys are the values of `notification_type`. A type belongs in one table only, as this one is
 * looked up first.
 */
const tracked: Record<string, Handle> = {
  flow_completed: flow,
  flow_submitted: flow,
  flow_viewed: flow,
  flow_signature_collected: flow,
  flow_countersign_ready: flow,
  flow_contract_complete: flow,
  flow_service_selected: flow,
  flow_awaiting_countersign: flow,
  flow_service_selection_changes: flow,
  session_scheduled: presents({
    async open(push) {
      // The meeting is shown first and refreshed afterwards, so the member doesn't wait for the
      // refresh. The rating trigger fires only if the refresh gives a truthy result.
      await openMeeting(push);
      const {CalendarController} = await import('@/controllers/Calendar/CalendarController');
      const isOn = await tryAndLog('The session that was scheduled', () =>
        CalendarController.refreshMeeting(textOf(push.data, 'session_id')),
      );
      if (isOn) await RateAppController.onTriggerInitiated(ERateAppTriggers.SessionScheduled);
    },
  }),
  session_rescheduled: presents({open: openMeeting}),
  session_canceled: presents(project),
  payment_paid: presentPayment,
  flow_payment_received: presentPayment,
  payment_received: presentPayment,
  new_inquiry: presentInquiry,
  new_hot_inquiry: presentInquiry,
  workspace_message_received: email,
  new_feed_message: email,
  proposal_viewed: presents(project),
  agreement_signed: presents(project),
  brochure_package_selected: classicFile,
  questionnaire_submitted: classicFile,
  network_connection_approval: profile,
  network_connection_request: profile,
  hyper_relevant_opportunity: opportunity,
  reader_comment_on_opportunity: opportunity,
  author_comment_on_opportunity: opportunity,
  connection_posted_opportunity: opportunity,
  project_task: task,
  general_task: task,
  // Bypasses `present`: no banner comes first, not even in the foreground, and there is no
  // question about the company.
  finance_app_expense: ({data}) => showExpenseCategorizationSheet(data),
};

/**
 * These are handled without an analytics event. Several of them only bring local data up to date.
 */
const untracked: Record<string, Handle> = {
  activate_feedback_form: () => TestFairyController.reportAnIssue(),
  archived: projectChange(WorkspaceController.archiveWorkspace),
  unarchived: projectChange(WorkspaceController.unArchiveWorkspace),
  stage_moved: projectChange((workspaceId, {data}) =>
    WorkspaceController.localMoveWorkspaceToStage(workspaceId, textOf(data, 'new_stage_id')),
  ),
  // The notification is sent as JSON and decoded by `parsePush`. If it couldn't be decoded it is
  // still a text, and is ignored.
  notification_updated({data: {notification}}) {
    if (!isRecord(notification)) return;
    // `seen` is derived from the time: null or a missing `seen_at` gives false, and any other
    // value gives true.
    NotificationsController.updateNotification({...notification, seen: notification.seen_at != null}, true);
  },
  in_app_referral: referral,
  referral_joined: referral,
};

/** Messages of other types are only added to the notifications tab. */
export function pushKind(type: string): {isTracked: boolean; handle: Handle} | undefined {
  // The type comes from the message, so only the table's own keys count. With a plain lookup, a
  // type such as "constructor" would find an inherited function.
  if (Object.hasOwn(tracked, type)) return {isTracked: true, handle: tracked[type]};
  if (Object.hasOwn(untracked, type)) return {isTracked: false, handle: untracked[type]};
}

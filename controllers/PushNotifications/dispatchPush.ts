/*
 * Takes a push message from arrival to its effects. Once it is parsed, a campaign message branches
 * off to the deep link store and a tracking call, while the rest go on only if a member is
 * connected. For those the handler of the type is started, the message is filed in the
 * notifications list, and, if it arrived in the foreground, the project in focus and the list are
 * brought up to date.
 */
import {throttle} from 'es-toolkit/function/throttle';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppStateController} from '@/controllers/App/AppStateController';
import {hotLeadOf} from '@/controllers/Notifications/inquiryTexts';
import {NotificationsController} from '@/controllers/Notifications/NotificationsController';
import {recordOf, textOf} from '@/controllers/Notifications/notificationData';
import {AppEventBus} from '@/core/AppEventBus';
import {DatadogLogger} from '@/core/DatadogLogger';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {tryAndLog} from '@/core/tryAndLog';
import {UserService} from '@/core/UserService';
import {UserController} from '@/model/controllers/UserController';
import {isWorkspaceInFocus, refreshQuietly} from '@/model/controllers/workspace/focus';
import type {PushMessage} from '@/platform/notifications/types';
import {rootStore} from '@/stores/rootStore';
import {filePush} from './filePush';
import {type Push, parsePush} from './parsePush';
import {pushKind} from './pushKinds';

/** A client's visit may cause many messages within seconds. A load of the project for each would slow down the app. */
const refreshOpenProject = throttle(refreshQuietly, 2000);

/**
 * A missing or empty subtype falls back to the type, so a campaign without a name is tracked as
 * "iterable".
 */
function track({type, isOpened}: Push, subtype?: string | null) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'push_notification', {
    notification_type: type,
    type: subtype || type,
    isFromClickOnPush: isOpened,
  });
}

/** The service that has sent the campaign's message is informed that it arrived. */
async function followCampaign({data}: Push) {
  const link = textOf(data, 'link');
  rootStore.deepLinkingStore.setDeepLinkData({
    url: `${NetworkController.getQNUrl()}/${link}`,
    useDirectHandling: true,
    appsFlyerProps: {
      deep_link_sub1: textOf(data, 'subValue'),
      campaign: textOf(data, 'campaign'),
      media_source: 'iterable_push',
    },
  });
  const {campaignId = 0, messageId} = recordOf(data.itbl);
  try {
    // The link is already stored by now, so a failing call here is logged and doesn't stop the
    // campaign's screen from opening.
    await UserService.trackIterablePushOpened(UserController.getConnectedUserID() ?? '', campaignId, messageId);
  } catch (error) {
    Log.log('trackIterablePushOpened failed', error);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ERROR, 'track_iterable_push_opened', {link});
  }
}

export async function dispatchPush(message: PushMessage, isTapped: boolean, source: string) {
  DatadogLogger.log('_onPushNotificationReceived', 'Info', {source});
  // The app's state is read once, before the first await, so that all later steps agree on
  // `isOpened` even if the app changes state meanwhile.
  const push = parsePush(message, isTapped || !AppStateController.isActive());
  const {type, data} = push;
  // Campaigns come before the check for a connected member, so they also work while nobody is
  // logged in.
  if (type === 'iterable') {
    track(push, textOf(data, 'campaign'));
    return followCampaign(push);
  }

  // The message was for a member who has logged out in the meantime. Nobody else may see it.
  if (!UserController.getConnectedUserID()) return;

  const workspaceId = textOf(data, 'workspace_id');
  // Emitted even for a message without a type, because that check follows.
  if (workspaceId) void AppEventBus.asyncEmit(EVENT.WORKSPACE._LAST_ACTIVITY_DATE_UPDATED, workspaceId);
  if (!type) return;

  const kind = pushKind(type);
  if (kind?.isTracked) track(push, type === 'new_hot_inquiry' ? hotLeadOf(toCamelCaseKeys(data)) : undefined);
  // Not awaited: some handlers load data first, and filing the message doesn't have to wait for
  // them. For an unknown type `kind` is undefined and the message is only filed.
  void tryAndLog(`The push message "${type}"`, () => kind?.handle(push));
  await filePush(push);
  if (push.isOpened) return;
  if (isWorkspaceInFocus(workspaceId)) refreshOpenProject(); // its files show signatures and payments
  // The message doesn't contain the number of unread notifications.
  await NotificationsController.catchUp();
}

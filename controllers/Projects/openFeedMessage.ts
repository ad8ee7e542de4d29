/*
 * Opens a message from a project's feed on a screen of its own, with the sender's details taken
 * from the cache. For the member's own messages that aren't scheduled, the top bar also gets a
 * button about delivery, chosen by how the email is tracked. The other messages get no such
 * button.
 */
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {UserController} from '@/model/controllers/UserController';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {ScreenLayout} from '@/navigation/ScreenProps';
import {IS_ANDROID} from '@/platform/device';
import type {ButtonOptions} from '@/platform/navigation/types';
import {FeedController, isTracked} from './FeedController';

interface ShownMessage {
  componentId: string;
  feedItem: NonRealmFeedItem;
  subject?: string;
  workspaceId: string;
}

const {_STATS, _EMAIL_DELIVERABILITY} = Screens.NEW.PROJECT.FEED_MESSAGE;
const PICTURE_SIZE = 96;

/**
 * A bounce wins over any count of views. A count of zero or none gives "UNOPENED EMAIL", 1 gives
 * "EMAIL OPENED 1 TIME" and 3 gives "EMAIL OPENED 3 TIMES".
 */
function statusText(feedItemId: string) {
  const {hasBounced, numberOfSeen} = FeedController.getSeenStatus(feedItemId);
  if (hasBounced) return 'EMAIL UNDELIVERED';
  if (!numberOfSeen) return 'UNOPENED EMAIL';
  return `EMAIL OPENED ${numberOfSeen} ${numberOfSeen === 1 ? 'TIME' : 'TIMES'}`;
}

/**
 * The text from `statusText` is used only if the item is tracked and has no `emailTracking`.
 * Otherwise a component is mounted in the top bar, which receives the ids and not a finished text.
 */
function statusButton(feedItem: NonRealmFeedItem, workspaceId: string): ButtonOptions {
  if (feedItem.emailTracking || !isTracked(feedItem)) {
    const passProps = {feedItemId: feedItem.id, workspaceId};
    return {id: _EMAIL_DELIVERABILITY, component: {name: PublicRoutes.EmailDeliverabilityHeaderButton, passProps}};
  }
  return {
    id: _STATS,
    text: statusText(feedItem.id),
    fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
    color: Colors._QUILLNEST,
  };
}

export async function openFeedMessage({componentId, feedItem, subject, workspaceId}: ShownMessage) {
  const {id, senderId, htmlBody, sentOn, scheduledFor} = feedItem;
  // The sender may not be in the cache. Then the name and picture are passed as undefined and the
  // message still opens.
  const sender = UserController.getCachedUser(senderId);
  const isOwn = senderId === UserController.getConnectedUserID();

  const component: ScreenLayout = {
    name: PrivateRoutes.FeedMessage,
    passProps: {
      data: {
        workspaceId,
        htmlBody,
        date: sentOn,
        userId: senderId,
        username: sender?.name,
        subject,
        userImageUrl: sender?.getIconImageUrl(PICTURE_SIZE),
        feedItemId: id,
      },
    },
    options: {
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {
        visible: true,
        elevation: 0,
        noBorder: true,
        drawBehind: false,
        leftButtons: [leaveButton(!IS_ANDROID, Screens.NEW.PROJECT.FEED_MESSAGE)],
        rightButtons: isOwn && !scheduledFor ? [statusButton(feedItem, workspaceId)] : [],
      },
    },
  };
  // This choice must match the argument of `leaveButton` above: a pushed screen gets a back
  // button, a modal a close button.
  if (IS_ANDROID) await NavigationAdapter.showModal({stack: {children: [{component}]}});
  else await NavigationAdapter.push(componentId, {component});
}

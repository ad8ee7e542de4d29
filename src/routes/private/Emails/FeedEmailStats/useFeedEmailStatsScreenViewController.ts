/*
 * Gathers what a sheet about one email's sending shows: the date, the sender, a note on tracking
 * and a list for its recipients. The feed item is looked up by ID in each render, and its fields
 * pick the wording and the list, while a hook on mount reports analytics. A feed item that isn't
 * found leaves the titles empty rather than failing.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {FeedController, isTracked} from '@/controllers/Projects/FeedController';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {toSpaceCase} from '@/core/toSpaceCase';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

export interface FeedEmailStatsProps {
  componentId: string;
  data: {
    /** The analytics page from which the sheet opens. */
    source: string;
    feedItemId: string;
    workspaceId: string;
  };
}

export function useFeedEmailStatsScreenViewController({componentId, data}: FeedEmailStatsProps) {
  const {source, feedItemId, workspaceId} = data;
  const feedItem = FeedController.getFeedItemById(feedItemId);
  const sender = UserController.getCachedUser(feedItem?.senderId);
  // A scheduled time wins over a sent one. The header below tests the same `scheduledFor`, so
  // label and date agree.
  const date = feedItem?.scheduledFor ?? feedItem?.sentOn;

  useOnMount(() => {
    const page = ANALYTICS_PAGES.PROJECT._FEED_MESSAGE_STATS;
    const sheet = 'email_stats_view';
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, sheet, {page: sheet});
    QNAnalyticsController.startScreen('Feed Message Stats');
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, toSpaceCase(page), {page, source});
  });

  // With `emailTracking` the list comes from the feed item itself, otherwise from the workspace
  // and the sender. Without a feed item `isTracking` is true.
  return {
    sentOn: {
      header: feedItem?.scheduledFor ? 'SCHEDULED TO SEND' : 'DATE SENT',
      title: date && formatWithPattern(date, 'ddd, MMM D YYYY, h:mma'),
    },
    sender: {header: 'FROM', title: sender?.name, subTitle: sender?.email},
    details: {
      header: 'DETAILS',
      title: 'Emails sent outside Quillnest cannot be tracked.',
      isTracking: !feedItem || isTracked(feedItem),
    },
    list: feedItem?.emailTracking
      ? FeedController.getEmailDeliverabilityStatusList(feedItem)
      : FeedController.getEmailSentList({workspaceId, senderId: feedItem?.senderId}),
    dismiss: () => NavigationAdapter.dismissOverlay(componentId),
  };
}

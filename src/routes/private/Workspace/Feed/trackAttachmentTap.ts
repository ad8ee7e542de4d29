import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {ANALYTICS_UNIQUE_EVENTS} from '@/constants/Analytics/ANALYTICS_UNIQUE_EVENTS';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/** `type` is the type of the attachment that was opened. */
export const trackAttachmentTap = (type?: string | null) =>
  QNAnalyticsController.newTrackWithProperties(
    ANALYTICS_EVENT_NAMES._TAPPED,
    ANALYTICS_UNIQUE_EVENTS.EMAIL._VIEW_ATTACHMENT,
    {page: ANALYTICS_PAGES.FEED, type},
  );

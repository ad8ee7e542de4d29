/*
 * Sends the analytics event for a removed scheduled email, with a yes-or-no flow property.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

export const trackRemoval = (hasFlow: 'yes' | 'no') =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'remove_scheduled_email', {hasFlow});

/*
 * Logs a member's action in the builder. `properties` are spread after `page`, so a caller can
 * replace the default page.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

export const trackAction = (action: string, properties: object = {}) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {
    page: ANALYTICS_PAGES._BUILDER,
    ...properties,
  });

import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/** Logs an action in the builder that the member has started, but that has changed nothing. */
export const trackError = (action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ERROR, action, {
    page: ANALYTICS_PAGES._BUILDER,
    ...properties,
  });

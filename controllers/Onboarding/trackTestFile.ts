/*
 * Tracks events of the test file under one page name, which a `page` in `properties` would
 * replace.
 */
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

export const trackTestFile = (kind: string, name: string, properties: object = {}) =>
  QNAnalyticsController.newTrackWithProperties(kind, name, {
    page: ANALYTICS_PAGES.ONBOARDING._SEND_TEST_FLOW,
    ...properties,
  });

/*
 * Sends an analytics event with the AI composer as its page, unless the caller names another.
 */
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/**
 * The properties are spread last, so a page among them replaces the default. The learn-more event
 * relies on this.
 */
export const trackDraft = (kind: string, name: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(kind, name, {page: ANALYTICS_PAGES.AI_COMPOSER._MAIN, ...properties});

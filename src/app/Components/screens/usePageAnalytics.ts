import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {ScreenAnalytics} from './ScreenAnalytics';
import {useOnMount} from './useOnMount';

/** Counts the screen by its `pageName`, and the event that it names: it may have either without the other. */
export function usePageAnalytics(analytics: ScreenAnalytics = {}): [] {
  useOnMount(() => {
    const {mainEvent = '', eventName, pageName, props} = analytics;
    if (pageName) QNAnalyticsController.startScreen(pageName);
    if (mainEvent || eventName) {
      QNAnalyticsController.newTrackWithProperties(mainEvent, eventName, {page: pageName, ...props});
    }
  });
  return [];
}

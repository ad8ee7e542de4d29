import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {ScreenAnalytics} from './ScreenAnalytics';
import {useOnMount} from './useOnMount';

/** Reports the screen to analytics by its `pageName`, and sends its event. Both are optional. */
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

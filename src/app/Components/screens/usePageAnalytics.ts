import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {ScreenAnalytics} from './ScreenAnalytics';
import {useOnMount} from './useOnMount';

export function usePageAnalytics(analytics: ScreenAnalytics = {}): [] {
  useOnMount(() => {
    if (!Object.keys(analytics).length) return;
    const {mainEvent = '', eventName = '', pageName = '', props} = analytics;
    QNAnalyticsController.startScreen(pageName);
    QNAnalyticsController.newTrackWithProperties(mainEvent, eventName, {page: pageName, ...props});
  });
  return [];
}

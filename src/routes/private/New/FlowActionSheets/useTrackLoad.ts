import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** Counts a sheet once, when it is first shown. */
export const useTrackLoad = (action: string, properties: object = {page: action}) =>
  useOnMount(() => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, action, {...properties});
  });

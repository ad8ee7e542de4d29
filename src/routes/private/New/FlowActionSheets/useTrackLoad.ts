/*
 * Sends a load event when the component mounts. Without `properties`, the action's name is also
 * logged as the page.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** Logs once that a sheet has been shown. */
export const useTrackLoad = (action: string, properties: object = {page: action}) =>
  useOnMount(() => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, action, {...properties});
  });

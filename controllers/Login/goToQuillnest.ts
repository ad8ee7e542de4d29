import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {buildConfiguration} from '@/platform/buildConfiguration';

/** Opens the website, where clients log in to their accounts. */
export function goToQuillnest() {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'client_quillnest_com');
  return openExternalUrl(buildConfiguration.webAppUrl);
}

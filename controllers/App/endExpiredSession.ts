/*
 * Reports a call that the server refused as unauthorized, then logs the member out. Passing
 * `isSessionError` makes the logout treat the session as already gone.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {LogoutController} from './LogoutController';

export function endExpiredSession(call: {url: string; method: string}) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ERROR, 'mobile_token_unauthorized', call);
  return LogoutController.handleLogout({isSessionError: true});
}

/*
 * Sends the analytics events of the profile form, adding the page to each.
 */
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

export const PROFILE_PAGE = 'edit_profile';

export const trackProfile = (event: string, action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(event, action, {page: PROFILE_PAGE, ...properties});

/*
 * Tracks a tap on a social link and then opens the link, either through `DeepLinkingController`
 * with a fallback address or directly as an external URL. The event is sent before the opening
 * starts, so a link that fails to open is counted too.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {DeepLinkingController} from './DeepLinkingController';

export const trackSocialTap = (type: string) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'social', {
    page: 'profile_settings',
    type,
  });

export function openExternalDeepLinkWrapper(
  appUrl: string,
  fallbackUrl: string | undefined,
  openFallbackInApp: boolean,
  type: string,
) {
  trackSocialTap(type);
  return DeepLinkingController.openExternalDeepLink(appUrl, fallbackUrl, openFallbackInApp);
}

export function openExternalLink(url: string, type: string) {
  trackSocialTap(type);
  return openExternalUrl(url);
}

import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/** Opens the profile of a member. `appPath` tells the analytics in which list the member was tapped. */
export function openMember(userId: string, appPath: string) {
  const properties = {page: 'discover_screen', app_path: appPath};
  QNAnalyticsController.newTrackWithProperties('tap', 'featured_user_card', properties);
  DeepLinkingController.actionOnDeepLink({networkProfileId: userId});
}

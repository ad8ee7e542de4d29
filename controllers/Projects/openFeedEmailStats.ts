import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** Opens the list of people who have received and opened an email. */
export const openFeedEmailStats = (item: {feedItemId: string; workspaceId: string}) =>
  ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.FeedEmailStats},
    {source: 'email_detail_view', ...item},
  );

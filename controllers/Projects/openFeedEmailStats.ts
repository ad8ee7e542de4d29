import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** Who has received and read an e-mail. */
export const openFeedEmailStats = (item: {feedItemId: string; workspaceId: string}) =>
  ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.FeedEmailStats},
    {source: 'email_detail_view', ...item},
  );

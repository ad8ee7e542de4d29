/*
 * Opens the statistics of one sent email in an action sheet, with the email's detail view as
 * source.
 */
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export const openFeedEmailStats = (item: {feedItemId: string; workspaceId: string}) =>
  ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.FeedEmailStats},
    {source: 'email_detail_view', ...item},
  );

/*
 * Shows an action sheet that proposes to go to another part of the app, and passes it the callback
 * `onDone` and the destination. The event is tracked only once the sheet's promise has resolved.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

type Proposal = {onDone: () => void; destination: 'tools' | 'notifications' | 'projects'};

export async function showDeepLinkingNavigateModal(data: Proposal) {
  await ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.ShouldNavigateDeepLinkingActionSheet}, data);
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'deep_linking_confirm_navigation', {
    type: data.destination,
  });
}

import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export const CalendarViewController = {
  /** The kinds of sessions that clients can book. `onSelect` gets the link to the chosen one. */
  showSessionPicker({onSelect}: {onSelect(sessionUrl: string): void}, page: string) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'view_sessions', {page});
    return ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.SessionPicker},
      {onSelect, getData: () => UserController.instance.getSessionConfigs()},
    );
  },
};

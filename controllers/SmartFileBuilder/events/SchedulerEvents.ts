/*
 * Answers a tap on a meeting in the page by tracking the tap and opening the sheet with the
 * session's details.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {BuilderEvents} from '../BuilderEvent';

export const SchedulerEvents: BuilderEvents = {
  [WEBVIEW_API.FLOW.INBOUND.SCHEDULER._VIEW_MEETING_DETAILS](eventData, {flowId}) {
    const page = 'Builder';
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'view_session_details', {page});
    // The whole message goes to the sheet unchanged, next to the file's id, so the sheet depends
    // on the field names that the page uses.
    void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.SessionDetails}, {flowId, eventData});
  },
};

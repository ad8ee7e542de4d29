import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {newShowChooseTimezone, showChooseDate, showChooseTime, showChooseTimezone} from './dateChoosers';
import {openACalendar, openCalendarModal} from './openACalendar';

interface NewMeeting {
  /** Today without one. */
  date?: Date;
  workspaceId?: string;
  eventId?: string;
  eventName?: string;
}

export const CalendarViewController = {
  showChooseDate,
  showChooseTime,
  showChooseTimezone,
  newShowChooseTimezone,
  openACalendar,
  openCalendarModal,

  showMeeting: (meeting: object, {source}: {source: string}) =>
    openModal({
      name: PrivateRoutes.Meeting,
      passProps: {meeting, source},
      closeId: Screens.CALENDAR.MEETING._CLOSE,
      options: {modalPresentationStyle: 'fullScreen'},
    }),

  createMeeting: (meeting: NewMeeting = {}) =>
    openModal({
      name: PrivateRoutes.EditableMeeting,
      passProps: {meeting, isCreate: true},
      title: 'Create meeting',
      closeId: Screens.CALENDAR.MEETING.EDIT._CLOSE,
      options: {modalPresentationStyle: 'fullScreen'},
    }),

  /** The kinds of sessions that clients can book. `onSelect` gets the link to the chosen one. */
  showSessionPicker({onSelect}: {onSelect(sessionUrl: string): void}, page: string) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'view_sessions', {page});
    return ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.SessionPicker},
      {onSelect, getData: () => UserController.instance.getSessionConfigs()},
    );
  },
};

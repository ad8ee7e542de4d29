/*
 * Opens the calendar's screens, modals and action sheets, so that callers need not know route
 * names, button ids or options. A meeting is shown or created in a modal, while editing is pushed
 * onto the stack of the screen the member is on. The day lists, the filters and the session picker
 * are action sheets. The choosers and calendar openers of neighbouring modules are offered through
 * the same object.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {DatadogLogger} from '@/core/DatadogLogger';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {Options} from '@/platform/navigation/types';
import {newShowChooseTimezone, showChooseDate, showChooseTime, showChooseTimezone} from './dateChoosers';
import type {CalendarItemEvent} from './entries/CalendarItemEvent';
import {openACalendar, openCalendarModal} from './openACalendar';

interface NewMeeting {
  /** Today by default. */
  date?: Date;
  workspaceId?: string;
  eventId?: string;
  eventName?: string;
}

/** An entry of the calendar, or a meeting's record from a push message, a link or a feed. */
type NamedMeeting = {id?: string; _id?: string; calendarId?: string};

/**
 * The button has an icon and no text, so the label is what a screen reader can announce.
 */
const meetingButton = (id: string, icon: string, accessibilityLabel: string) => ({
  id,
  icon,
  accessibilityLabel,
  color: Colors.GREY._TWO,
});

const {MEETING} = Screens.CALENDAR;

/**
 * Shared by the screens that show, create and edit a meeting. Spread it to add options, as a
 * change to the object itself would affect all of them.
 */
const editorOptions: Options = {
  modalPresentationStyle: 'fullScreen',
  layout: {componentBackgroundColor: Colors.WHITE._ONE},
};

export const CalendarViewController = {
  showChooseDate,
  showChooseTime,
  showChooseTimezone,
  newShowChooseTimezone,
  openACalendar,
  openCalendarModal,

  /** `day`: "2027-05-12" */
  showPaymentsCalendarEvents: (day: string) =>
    ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.CalendarPaymentEventsActionSheet}, {day}),
  showAllDayEvents: (day: string) =>
    ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.CalendarAllDayEventsActionSheet}, {day}),
  showFilterCalendarModal: () => ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.FilterCalendar}, {}),

  /** Events of external calendars (those with a `calendarId`) can't be edited or deleted. */
  showMeeting(meeting: NamedMeeting, {source}: {source: string}) {
    DatadogLogger.log('showMeeting', 'Info', {source});
    // `id` wins over `_id`, so both a calendar entry and a raw record work: `{_id: 'm1'}` opens
    // the meeting "m1". If neither is present, the screen still opens, with an empty id.
    return openModal({
      name: PrivateRoutes.Meeting,
      passProps: {meetingId: meeting.id ?? meeting._id ?? ''},
      closeId: MEETING._CLOSE,
      options: {
        ...editorOptions,
        topBar: {
          rightButtons: meeting.calendarId
            ? []
            : [
                meetingButton(MEETING._EDIT, ICON_IMAGE.NAV_BAR._PENCIL, 'Edit meeting'),
                meetingButton(MEETING._DELETE, ICON_IMAGE.NAV_BAR._TRASH, 'Delete meeting'),
              ],
        },
      },
    });
  },

  // `date` is split off and the remaining fields travel together as `project`. `{date,
  // workspaceId: 'p1'}` gives the screen `date` and `{workspaceId: 'p1'}`; a call without
  // arguments gives it no date and an empty `project`.
  createMeeting: ({date, ...project}: NewMeeting = {}) =>
    openModal({
      name: PrivateRoutes.EditableMeeting,
      passProps: {date, project},
      title: 'Create meeting',
      closeId: MEETING.EDIT._CLOSE,
      options: editorOptions,
    }),

  // `componentId` must belong to a screen in a navigation stack, because the editor is pushed
  // there. The back button reuses the close id of `createMeeting`, so the editor can handle
  // leaving in the same way in both cases.
  editMeeting: (componentId: string, meeting: CalendarItemEvent) =>
    NavigationAdapter.push(componentId, {
      component: {
        name: PrivateRoutes.EditableMeeting,
        passProps: {meeting},
        options: {
          ...editorOptions,
          topBar: {
            visible: true,
            title: {text: 'Edit meeting', ...DESIGN._TITLE},
            leftButtons: [{id: MEETING.EDIT._CLOSE, icon: ICON_IMAGE.NAV_BAR._BACK, color: Colors.GREY._TWO}],
          },
        },
      },
    }),

  /** `onSelect` gets the booking link of the chosen session. */
  showSessionPicker({onSelect}: {onSelect(sessionUrl: string): void}, page: string) {
    // Tracked before the sheet opens, so it also counts when the member closes the sheet without
    // choosing.
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'view_sessions', {page});
    // `getData` is passed as a function, so the sessions are requested when the sheet calls it and
    // not here.
    return ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.SessionPicker},
      {onSelect, getData: () => UserController.getSessionConfigs()},
    );
  },
};

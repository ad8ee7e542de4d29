/*
 * Supplies the meeting screen with its entry, a load status and its actions. The entry is read
 * from the calendar store by id, and local state keeps the last one seen after the store drops it.
 * A load runs on mount unless the entry has a `calendarId`, and again if the entry goes missing
 * from the store later; its outcome sets the status. Top bar presses are handled here too: edit
 * and delete are tracked first, then passed to the calendar controllers.
 */
import {useEffect, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {CalendarController} from '@/controllers/Calendar/CalendarController';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {verifyDeleteMeeting} from '@/controllers/Calendar/deleteMeeting';
import {entryAnalytics} from '@/controllers/Calendar/entryAnalytics';
import {createSessionCheck} from '@/core/createSessionCheck';
import {DatadogLogger} from '@/core/DatadogLogger';
import {isDeleted} from '@/core/isDeleted';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {Navigation} from '@/navigation/Navigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

const page = ANALYTICS_PAGES.CALENDAR.MEETING._VIEW;

/** Reads observable values of the calendar store, so the component that uses this hook must be an `observer`. */
export function useShowMeetingViewController(componentId: string, meetingId: string) {
  const {calendarStore} = rootStore;
  const held = calendarStore.events[meetingId];
  const [meeting, setMeeting] = useState(held);
  // Setting state during render makes React run the component again before it draws the children,
  // so no stale entry appears. The inequality test ends that loop, and the test of `held` keeps
  // the last entry on screen when the store no longer has it.
  if (held && held !== meeting) setMeeting(held);
  const isOutside = !!meeting && 'calendarId' in meeting;
  // With no entry in the store `isOutside` is false, so the screen starts as 'loading' and the
  // mount hook fetches the meeting. An outside event has nothing to load and starts as 'ready'.
  const [status, setStatus] = useState<'loading' | 'ready' | 'cancelled' | 'failed'>(isOutside ? 'ready' : 'loading');

  // The empty `rightButtons` list clears that side of the top bar, so its buttons go away together
  // with the old title.
  const tellCancelled = () => {
    const title = {text: 'MEETING CANCELLED', ...DESIGN._TITLE, color: Colors._QUILLNEST_RED};
    void Navigation.mergeOptions(componentId, {topBar: {title, rightButtons: []}});
    setStatus('cancelled');
  };

  // Ends as 'ready', 'cancelled' or 'failed'. A failed refresh is caught here, which lets callers
  // start a load without waiting for it.
  const load = useLatestCallback(async () => {
    setStatus('loading');
    try {
      const workspaceId = (await CalendarController.refreshMeeting(meetingId))?.fields.workspaceId;
      // Set before the project is fetched, so the details don't wait for that second request. A
      // refresh that returns nothing also counts as 'ready'; it just has no project to fetch.
      setStatus('ready');
      if (workspaceId) {
        await tryAndLog('The project of a meeting', () => WorkspaceController.getWorkspace(workspaceId));
      }
    } catch (error) {
      Log.log('A meeting did not load', error);
      // Deletion is a final answer, so it skips the 'failed' status and the error notice, and the
      // screen offers no retry.
      if (isDeleted(error)) return tellCancelled();
      setStatus('failed');
      // With no entry the screen already shows a reload view, so the notice is for the case where
      // the old entry stays visible and the failure would go unnoticed.
      if (meeting) notices.error('An error occurred, please try again later.');
    }
  });
  useOnMount(() => {
    if (!isOutside) void load();
  });

  // If a refresh of the calendar removes the meeting, the screen loads it again. It doesn't after a switch to another
  // business, whose calendar never contains this meeting.
  const [isMemberHere] = useState(createSessionCheck);
  // Requiring 'ready' prevents a second load while one is running, and an automatic retry after a
  // failure. Ids known to be deleted are left out, as there is nothing to fetch for them. The
  // session check is created once, on the first render, because `useState` runs its initialiser
  // only then.
  const isMissing = status === 'ready' && !held && !calendarStore.deletedIds.has(meetingId) && isMemberHere();
  // The effect follows the flag rather than each render. `load` sets the status to 'loading',
  // which turns the flag off again.
  useEffect(() => {
    if (isMissing) void load();
  }, [isMissing, load]);

  const track = (action_type: string) => {
    if (!meeting) return;
    const {type, connected_to_project} = entryAnalytics(meeting);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'meeting_action', {
      action_type,
      page,
      meeting_type: type,
      connected_to_project,
    });
  };

  const close = () => NavigationAdapter.dismissModal(componentId, 'meeting');
  const {_CLOSE, _EDIT, _DELETE} = Screens.CALENDAR.MEETING;
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._TAPPED, eventName: page, pageName: 'Meeting View'},
    close,
    buttonId => {
      // Tested before the guard below, so the screen can be closed while no entry has loaded.
      if (buttonId === _CLOSE) {
        DatadogLogger.log('pressed close on showMeetingScreen');
        close();
      }
      // Edit and delete need an entry with `fields`, which this check also proves to TypeScript
      // for the two calls below.
      if (!meeting || !('fields' in meeting)) return;
      if (buttonId === _EDIT) {
        DatadogLogger.log('pressed edit meeting on showMeetingScreen');
        track('edit');
        void CalendarViewController.editMeeting(componentId, meeting);
      }
      if (buttonId === _DELETE) {
        DatadogLogger.log('pressed delete meeting on showMeetingScreen');
        track('delete');
        void verifyDeleteMeeting(meeting, page, close);
      }
    },
  );

  return {meeting, status, load, track};
}

/*
 * Asks the member to confirm the deletion of a meeting and then carries it out. Submitting first
 * tracks the tap, then starts the deletion, which may ask a second question about notifying the
 * invitees, and finally calls `afterDelete`.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {askToNotify, hasInvitees} from './askToNotify';
import {CalendarController} from './CalendarController';
import type {CalendarItemEvent} from './entries/CalendarItemEvent';
import {entryAnalytics} from './entryAnalytics';

/** If the member closes the question about the invitees, the meeting is not deleted. */
async function deleteMeetingFromCalendar(meeting: CalendarItemEvent) {
  // `askToNotify` has three outcomes: true and false both delete the meeting, and undefined
  // cancels. Without invitees there is no question and `notify` is false.
  const notify = hasInvitees(meeting.fields.workspaceId) ? await askToNotify('delete_meeting') : false;
  // Compare with undefined here, not for truthiness: false is a valid answer that still deletes
  // the meeting.
  if (notify !== undefined) await CalendarController.deleteMeeting(meeting, notify);
}

export const verifyDeleteMeeting = (meeting: CalendarItemEvent, pageName: string, afterDelete: () => void) =>
  ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.WorkspaceDeleteConfirmation},
    {
      title: 'Delete meeting',
      subtitle: "Deleting this meeting will remove it from all attendees' calendars. Are you sure?",
      cancelButtonText: "DON'T DELETE",
      submitButtonText: 'YES, DELETE',
      analytics: {mainEvent: ANALYTICS_EVENT_NAMES._TAPPED, eventName: 'delete_meeting', pageName},
      onSubmit() {
        const {type, connected_to_project} = entryAnalytics(meeting);
        QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'delete_meeting', {
          page: ANALYTICS_PAGES.CALENDAR.MEETING._DELETE,
          meeting_type: type,
          connected_to_project,
        });
        // Not awaited, so `afterDelete` runs once the deletion has been started, not once it has
        // finished.
        void deleteMeetingFromCalendar(meeting);
        afterDelete();
      },
      onClose: NavigationAdapter.dismissOverlay,
    },
  );

import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {DatadogLogger} from '@/core/DatadogLogger';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {notices} from '@/navigation/notices';
import {askStacked} from './askStacked';
import {askToNotify, hasInvitees} from './askToNotify';
import {CalendarController} from './CalendarController';
import {CalendarViewController} from './CalendarViewController';
import type {CalendarItemEvent, MeetingFields} from './entries/CalendarItemEvent';

const {_CREATE, _EDIT, _ADD_PROJECT_SUGGESTION} = ANALYTICS_PAGES.CALENDAR.MEETING;

interface MeetingSave {
  meeting: MeetingFields;
  /** The changed fields of an existing meeting. If there are none, the invitees are not notified. */
  changes: MeetingFields;
  /** The member wants to choose a project first. */
  onConnect(): void;
  /** Called just before the request. From then on the server may have saved the meeting, even if the request fails. */
  onSend(): void;
}

const track = (action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {...properties});

/** Asks whether to choose a project first. Resolves to true if the member wants none. */
async function isFineWithoutProject(onConnect: () => void) {
  const source = _CREATE;
  const answer = await askStacked({
    title: 'Stay organized',
    subtitle: 'Connect this meeting to a project for improved tracking and effortless organization.',
    buttons: ['CONNECT TO A PROJECT', 'NO RELATED PROJECT'],
    analyticsPage: _ADD_PROJECT_SUGGESTION,
    source,
  });
  if (answer === 0) {
    track(_ADD_PROJECT_SUGGESTION, {source});
    onConnect();
  }
  return answer === 1;
}

/** Resolves to true if the meeting was saved. */
export async function saveMeeting({meeting, changes, onConnect, onSend}: MeetingSave) {
  const isNew = !meeting.id;
  const page = isNew ? _CREATE : _EDIT;
  track(page.replace('_', ' '), {
    page,
    meeting_type: meeting.type,
    connected_to_project: meeting.eventId ? 'yes' : 'no',
  });
  if (isNew && !meeting.workspaceId && !(await isFineWithoutProject(onConnect))) return false;

  let notify: boolean | undefined;
  if ((isNew || Object.keys(changes).length) && hasInvitees(meeting.workspaceId)) {
    notify = await askToNotify(isNew ? 'create_meeting' : 'edit_meeting');
    if (notify === undefined) return false;
  }

  const notice = notices.ongoing(isNew ? 'Creating meeting...' : 'Updating meeting...');
  onSend();
  const fields = isNew ? meeting : {id: meeting.id, ...changes};
  const saved = await CalendarController.createOrUpdateMeeting({...fields, ...(notify !== undefined && {notify})});
  if (saved) DatadogLogger.log(isNew ? 'finished creating meeting' : 'finished editing meeting');
  if (!saved) notice.hide();
  else if (isNew) tellCreated(saved, notify);
  else notices.success(notify ? 'Email sent to attendees with new meeting time' : 'Meeting Updated');
  return !!saved;
}

function tellCreated(meeting: CalendarItemEvent, isNotified?: boolean) {
  const open = () => void CalendarViewController.showMeeting(meeting, {source: 'calendar_screen'});
  new InAppNotification()
    .text(isNotified ? 'Meeting created and email sent' : `${meeting.title} created`)
    .success()
    .thickBarIOS()
    .duration(3.5)
    .onPress(open)
    .onView(open)
    .show();
}

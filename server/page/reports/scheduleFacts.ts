/*
 * Describes the booking of a schedule block in two ways: the details of the booked session, and
 * the flags that choose which schedule page is shown. Both start from the booking in the revision,
 * and the details are then completed from the meeting and session records.
 */
import {bookingSessions} from '../../records/bookingSessions';
import {bookingOf} from '../../records/bookings';
import {firstClientOf} from '../../records/clients';
import {meetings} from '../../records/meetings';
import type {Block, Revision} from '../../records/smartFiles';
import {users} from '../../records/users';
import type {Shown} from '../editing/Edit';

export function bookedSession({records, file, revision, isOutsider}: Shown, block: Block) {
  const {status, session_name, date_time_start} = bookingOf(revision, block);
  if (status !== 'scheduled' || !date_time_start) return undefined;
  // The meeting is found by its file and its exact start, as the booking holds no id that is used
  // here. Without a meeting or session, the length falls back to 30 minutes and the type to
  // “other”.
  const meeting = records.first(meetings, {flow_id: file._id, date_time_start});
  const session = records.get(bookingSessions, meeting?.session_id ?? undefined);
  const {unit_count, unit_type} = session?.session_duration ?? {unit_count: 30, unit_type: 'minutes'};
  return {
    variableId: block.connected_variable_id,
    sessionName: session_name,
    sessionDuration: {unitCount: unit_count, unitType: unit_type},
    startsAt: date_time_start,
    isFutureMeeting: Date.parse(date_time_start) > Date.now(),
    clientName:
      records.get(users, meeting?.client_id ?? undefined)?.full_name ?? firstClientOf(records, file)?.full_name,
    sessionType: meeting?.type ?? 'other',
    ...(!isOutsider && {
      meetingLocation: meeting?.location ?? '',
      phoneCallNumber: meeting?.phone_call_number ?? '',
      videoMeetingLink: meeting?.video_meeting_link ?? '',
      sessionDescription: meeting?.description ?? '',
    }),
  };
}

export function scheduleFacts(revision: Revision, block: Block) {
  const {status, session_name, date_time_start} = bookingOf(revision, block);
  // A booking without a start isn't past, so if it is scheduled, it gets the page for a future
  // meeting.
  const isPast = date_time_start !== null && Date.parse(date_time_start) < Date.now();
  const isBooked = status === 'scheduled';
  return {
    isSchedulePageIsDefault: !isBooked,
    isSchedulePageIsRequireToPay: block.content?.requires_payment === true,
    isSchedulePageWithPastMeeting: isBooked && isPast,
    isSchedulePageWithFutureMeeting: isBooked && !isPast,
    scheduleSessionName: session_name,
  };
}

import {escapeHtml} from '../http/escapeHtml';
import type {Records} from '../storage/Records';
import {firstClientOf, wasRemoved} from './clients';
import {companyNameOf} from './companies';
import {noteMeetingActivity} from './meetingActivity';
import {meetings, timeInWords} from './meetings';
import {send} from './outbox';
import type {Block, Booking, Revision, SmartFile} from './smartFiles';
import {type User, users} from './users';

export function bookingOf({variables}: Revision, {connected_variable_id, content = {}, chosen_on}: Block): Booking {
  const variable = variables.find(({variable_id}) => variable_id === connected_variable_id);
  return {
    status: chosen_on ? 'scheduled' : 'default',
    session_name: String(content.session_name ?? ''),
    date_time_start: chosen_on ?? null,
    ...(variable?.value as Partial<Booking> | null),
  };
}

const bookedIn = (revision: Revision) =>
  revision.blocks
    .filter(({type}) => type === 'schedule_container_block')
    .map(scheduler => bookingOf(revision, scheduler))
    .filter(({status}) => status === 'scheduled');

/** Whether a session has started or is over. Such a session is never canceled automatically. */
export const hasBegun = (date_time_start: string | null) =>
  date_time_start !== null && Date.parse(date_time_start) <= Date.now();

/** Deletes a session from the calendar, and emails its client if it was still to come. */
export function endSession(
  records: Records,
  file: SmartFile,
  member: User,
  {session_name, date_time_start}: Booking,
  canBookAgain: boolean,
) {
  const meeting = records.first(meetings, {flow_id: file._id, date_time_start});
  if (meeting) {
    records.remove(meetings, meeting._id);
    noteMeetingActivity(records, meeting, member, 'meeting_canceled');
  }
  const booker = records.get(users, meeting?.client_id ?? undefined);
  const client = booker && !wasRemoved(records, file, booker) ? booker : firstClientOf(records, file);
  if (!client || !date_time_start || hasBegun(date_time_start)) return;
  const sender = escapeHtml(companyNameOf(records, file.company_id));
  const time = timeInWords(meeting?.timezone ?? '', date_time_start);
  const advice = canBookAgain
    ? 'To choose another time, use your original link.'
    : 'Please contact them to find another time.';
  send(records, {
    channel: 'email',
    to: client.email,
    subject: `Canceled: ${session_name}`,
    body: `<p>${sender} canceled your session on ${time}.</p><p>${advice}</p>`,
  });
}

/**
 * Cancels the future sessions that clients booked in `seen` but that are no longer part of `left`, the revision that
 * clients see from now on. Without `left`, all future ones are canceled.
 */
export function endLostSessions(records: Records, file: SmartFile, member: User, seen: Revision, left?: Revision) {
  const kept = left ? bookedIn(left).map(({date_time_start}) => date_time_start) : [];
  for (const booking of bookedIn(seen)) {
    if (kept.includes(booking.date_time_start) || hasBegun(booking.date_time_start)) continue;
    endSession(records, file, member, booking, false);
  }
}

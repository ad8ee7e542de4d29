import {getMomentTimezone} from '@/constants/getMomentTimezone';
import {moment} from '@/core/moment';
import type {Records} from '../storage/Records';
import {hasClientSignedOrPaid as isClassicTakenUp} from './classicFileResponse';
import {classicFiles} from './classicFiles';
import {hasClientSignedOrPaid} from './expiration';
import {type Event, type Project, projects} from './projects';
import {smartFiles} from './smartFiles';
import {stages} from './stages';

/** The moment of a time such as "7:30 pm", "2 PM" or "14:00" on a day. Without a time zone, the server's own counts. */
function timeAt(day: string, time: string, zone: string | null) {
  const name = getMomentTimezone(zone);
  const written = [`${day} ${time}`, 'YYYY-MM-DD h:mm a'] as const;
  return name ? moment.tz(...written, name) : moment(...written);
}

const hasHour = (time: string | null): time is string => /\d/.test(time ?? '');

/** The start and end of a project's event; undefined if the start is unknown, or if the event takes a day or longer. */
function hoursOf({event_date, event_end_date, event_time_start, event_time_end, event_timezone}: Event) {
  if (!event_date || !hasHour(event_time_start)) return undefined;
  const isEndKnown = hasHour(event_time_end);
  const start = timeAt(event_date, event_time_start, event_timezone);
  const end = timeAt(event_end_date || event_date, isEndKnown ? event_time_end : event_time_start, event_timezone);
  if (!isEndKnown)
    end.add(1, 'minute'); // if the end is unknown, only the start is busy
  else if (!end.isAfter(start)) end.add(1, 'day'); // the event ends after midnight
  const isShort = end.isAfter(start) && end.isBefore(start.clone().add(1, 'day'));
  return isShort ? {start: start.toISOString(), end: end.toISOString()} : undefined;
}

/** In a booked stage, or a client has signed or paid and the member hasn't moved the project there yet. */
export const isBooked = (records: Records, {_id, stage_id}: Project) =>
  records.get(stages, stage_id)?.category === 'booked' ||
  records.all(smartFiles, {workspace_id: _id}).some(file => !file.canceled && hasClientSignedOrPaid(file)) ||
  records.all(classicFiles, {couple_card_id: _id}).some(file => !file.is_canceled && isClassicTakenUp(records, file));

export const bookedHoursOf = (records: Records, member_id: string, days: {from: string; before: string}) =>
  records
    .all(projects, {active_state: true, 'event.event_date': days})
    .filter(({member_ids}) => member_ids.includes(member_id))
    .flatMap(project => {
      const hours = hoursOf(project.event);
      return hours && isBooked(records, project) ? {project_id: project._id, ...hours} : [];
    });

/*
 * Loads the member's leads, booked projects and meetings for a range of days and turns them into
 * entries of one shape. Meetings come with full times, but a project has only days, written times
 * and a zone, so `hoursReader` supplies a function that works out its start and end.
 */
import {CALENDAR_EVENT_TYPE} from '@/constants/AppConstants/CALENDAR_EVENT_TYPE';
import {getMomentTimezone} from '@/constants/getMomentTimezone';
import {DateFormats} from '@/core/DateFormats';
import {addDays, dateOfDay} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {UserService} from '@/core/UserService';
import {UserController} from '@/model/controllers/UserController';
import type {CalendarEntry} from './CalendarEntry';

interface ServerProject {
  _id: string;
  event_name: string;
  /** "YYYY-MM-DD" */
  event_date: string;
  event_end_date?: string | null;
  event_time_start?: string | null;
  event_time_end?: string | null;
  /** Such as "PDT". */
  event_timezone?: string | null;
}

interface ServerMeeting {
  title: string;
  date_time_start: string;
  date_time_end: string;
  all_day?: boolean;
}

interface ServerDays {
  lead_events?: ServerProject[];
  booked_events?: ServerProject[];
  meetings?: ServerMeeting[];
}

const {QN_LEAD_EVENT, QN_BOOKED_EVENT, QN_MEETING} = CALENDAR_EVENT_TYPE;

/** Null if nobody is signed in. */
export async function getQNEventsForDate(start: Date, end: Date, excludedEventId?: string) {
  const userId = UserController.getConnectedUserID();
  if (!userId) return null;
  const [from, to] = [start, end].map(date => formatWithPattern(date, DateFormats.DATE_FORMAT));
  const days = (await UserService.getQNEventsForDate(from, to, userId)) as ServerDays;
  const hoursOf = await hoursReader();

  // A list missing from the response counts as empty. A project without any usable time is all-day
  // and borrows the requested `start` and `end`; with one time it is not all-day, and only the
  // missing side is borrowed.
  const entriesOf = (projects: ServerProject[] = [], eventRecordType: CalendarEntry['eventRecordType']) =>
    projects
      .filter(({_id}) => _id !== excludedEventId)
      .map((project): CalendarEntry => {
        const {from, until} = hoursOf(project);
        return {
          title: project.event_name,
          startDate: from ?? start,
          endDate: until ?? end,
          allDay: !from && !until,
          eventRecordType,
        };
      });

  return [
    ...entriesOf(days.lead_events, QN_LEAD_EVENT),
    ...entriesOf(days.booked_events, QN_BOOKED_EVENT),
    ...(days.meetings ?? []).map(
      ({title, date_time_start, date_time_end, all_day}): CalendarEntry => ({
        title,
        startDate: parseDate(date_time_start) ?? start,
        endDate: parseDate(date_time_end) ?? end,
        allDay: !!all_day,
        eventRecordType: QN_MEETING,
      }),
    ),
  ];
}

/** Returns a function that calculates a project's start and end in its time zone. Loads the time zones when needed. */
async function hoursReader() {
  const {moment} = await import('@/core/moment');
  return ({event_date, event_end_date, event_time_start, event_time_end, event_timezone}: ServerProject) => {
    const zone = getMomentTimezone(event_timezone);
    const at = (day: string, time?: string | null) => {
      // A text without a digit, such as "later", is not a time. Parsing it would give an invalid
      // `Date`, which the caller's `??` would not replace.
      if (!/\d/.test(time ?? '')) return undefined;
      const written = [`${day} ${time}`, 'YYYY-MM-DD h:mm a'] as const;
      // Without a known zone, the time is read in the device's own zone.
      const date = zone ? moment.tz(...written, zone) : moment(...written);
      return date.toDate();
    };
    // Days written as "YYYY-MM-DD" sort correctly as texts. An end date before the start is
    // ignored: May 13 with an end on May 1 lasts one day.
    const lastDay = event_end_date && event_end_date > event_date ? event_end_date : event_date;
    const from = at(event_date, event_time_start);
    // With 5:00 pm and 1:00 am on May 13, this first gives an end 16 hours before the start; the
    // next step moves it to May 14.
    const until = at(lastDay, event_time_end);
    // It ends after midnight.
    if (from && until && until < from) return {from, until: at(addDays(lastDay, 1), event_time_end)};
    // A project over several days without an end time fills its last day: if that is May 15, it
    // ends as May 16 begins. For a single day, `until` stays undefined and the caller uses its own
    // `end`.
    const isOpenEnd = from && !until && lastDay > event_date;
    return {from, until: isOpenEnd ? dateOfDay(addDays(lastDay, 1)) : until};
  };
}

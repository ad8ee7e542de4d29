import {CALENDAR_EVENT_TYPE} from '@/constants/AppConstants/CALENDAR_EVENT_TYPE';
import {getMomentTimezone} from '@/constants/getMomentTimezone';
import {DateFormats} from '@/core/DateFormats';
import {printDate} from '@/core/date/printDate';
import {readDate} from '@/core/date/readDate';
import {UserService} from '@/core/UserService';
import {UserController} from '@/model/controllers/UserController';
import type {CalendarEntry} from './CalendarEntry';

interface ServerProject {
  _id: string;
  event_name: string;
  /** "YYYY-MM-DD" */
  event_date: string;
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

/** What the member's own projects and meetings put on these days, without one project. Null: nobody is signed in. */
export async function getQNEventsForDate(start: Date, end: Date, excludedEventId?: string) {
  const userId = UserController.getConnectedUserID();
  if (!userId) return null;
  const [from, to] = [start, end].map(date => printDate(date, DateFormats.DATE_FORMAT));
  const days = (await UserService.getQNEventsForDate(from, to, userId)) as ServerDays;
  const atTime = await timeReader();

  const entriesOf = (projects: ServerProject[] = [], eventRecordType: CalendarEntry['eventRecordType']) =>
    projects
      .filter(({_id}) => _id !== excludedEventId)
      .map((project): CalendarEntry => {
        const {event_time_start, event_time_end} = project;
        return {
          title: project.event_name,
          startDate: event_time_start ? atTime(project, event_time_start) : start,
          endDate: event_time_end ? atTime(project, event_time_end) : end,
          allDay: !event_time_start && !event_time_end,
          eventRecordType,
        };
      });

  return [
    ...entriesOf(days.lead_events, QN_LEAD_EVENT),
    ...entriesOf(days.booked_events, QN_BOOKED_EVENT),
    ...(days.meetings ?? []).map(
      ({title, date_time_start, date_time_end, all_day}): CalendarEntry => ({
        title,
        startDate: readDate(date_time_start) ?? start,
        endDate: readDate(date_time_end) ?? end,
        allDay: !!all_day,
        eventRecordType: QN_MEETING,
      }),
    ),
  ];
}

/** Reads a clock time of a project in the project's own time zone. The zones come with their first use. */
async function timeReader() {
  const {moment} = await import('@/core/moment');
  return ({event_date, event_timezone}: ServerProject, time: string) => {
    const text = `${event_date} ${time}`;
    const zone = getMomentTimezone(event_timezone);
    const date = zone ? moment.tz(text, 'YYYY-MM-DD h:mm a', zone) : moment(text, 'YYYY-MM-DD h:mm a');
    return date.toDate();
  };
}

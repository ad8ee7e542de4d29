/*
 * Seeds the owner's calendar: meetings, calendars from outside and the sessions that clients can
 * book. Short rows give days as offsets from today, and builder functions add the defaults and
 * turn the offsets into dates. The lists with dates are functions, so the dates are worked out
 * when `seedCalendar` runs and not on import. Ids follow from titles and names, which therefore
 * have to be unique within their kind.
 */
import {day, instant} from '../days';
import {OWN_ORIGIN} from '../http/ownOrigin';
import {bookingSessions} from '../records/bookingSessions';
import {type Meeting, meetings} from '../records/meetings';
import {type OutsideCalendar, type OutsideEvent, outsideCalendars} from '../records/outsideCalendars';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {ids} from './ids';
import {eventId, projectId} from './projects';

/**
 * `on` and `until` are days from today, and `project` is a name. Other fields of a meeting can be
 * given directly and replace its defaults.
 */
type Row = Partial<Meeting> & {title: string; on: number; from?: string; to?: string; until?: number; project?: string};

/**
 * The number of days left in this month. Day 0 of the next month is the last day of this one, so
 * on June 10 the result is 30 - 10 = 20, and on the last day it is 0.
 */
function endOfMonth() {
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth() + 1, 0).getDate() - today.getDate();
}

const video = (room: string): Partial<Meeting> => ({
  type: 'video_call',
  video_conference_type: 'zoom',
  video_meeting_id: room,
  video_meeting_link: `https://video.example/${room}`,
});
const phone: Partial<Meeting> = {type: 'phone_call', phone_call_number: '+1 (415) 555-0102'};

/**
 * Each name becomes a call, six days apart: the first was 3 days ago, the second 9, and the
 * twelfth 3 + 11 * 6 = 69.
 */
const past = [
  'Nora',
  'Theo',
  'Petra',
  'Milo',
  'Emily',
  'Camille',
  'Greta',
  'Daniel',
  'Amara',
  'Jonas',
  'Chidi',
  'Lucia',
];

/**
 * Some rows are there for special cases: two meetings overlap on the first morning, one belongs to
 * another member, and the inventory begins on the last day of the month and runs into the next.
 */
const rows = (): Row[] => [
  {title: 'Final call with Nora', on: 0, from: '09:00', to: '09:30', project: 'Whitaker & Cole Wedding', ...phone},
  {title: 'Pack the bags', on: 0, from: '09:15', to: '10:00'},
  {title: 'Studio closed for visitors', on: 0, all_day: true},
  {title: 'Meet the second photographer', on: 0, from: '11:00', to: '12:00', owner_id: ids.member},
  {
    title: 'Venue walk-through',
    on: 3,
    from: '10:00',
    to: '11:00',
    project: 'Hollis & June',
    location: 'Juniper Hill Vineyard',
    type: 'in_person',
    description: 'Light, rain plan, family pictures',
  },
  {
    title: 'Intro call with Nadia',
    on: 2,
    from: '16:00',
    to: '16:30',
    project: 'Nadia & Owen',
    ...video('nadia-and-owen'),
  },
  {title: 'Album selection', on: 8, from: '13:00', to: '14:00', project: 'Sato Wedding', ...video('sato-album')},
  {title: 'Inventory', on: endOfMonth(), until: endOfMonth() + 2, all_day: true},
  {title: 'Family picture day', on: 150, from: '10:00', to: '15:00', location: 'Golden Gate Park', type: 'in_person'},
  {title: 'Summer break', on: 200, until: 213, all_day: true},
  ...past.map((name, index) => ({
    title: `Call with ${name}`,
    on: -3 - index * 6,
    from: '15:00',
    to: '15:45',
    ...phone,
  })),
];

/**
 * Without `until` a meeting ends on the day it starts, and without `to` it ends at the time it
 * starts. An all-day row has no times, so both instants are at 00:00, and `date_start` and
 * `date_end` tell which days it covers. `details` is spread last so that a row can replace the
 * owner, type or place.
 */
function meetingFrom({on, until = on, from = '00:00', to = from, project, ...details}: Row): Meeting {
  return {
    _id: idOf(`meeting ${details.title}`),
    company_id: ids.studio,
    owner_id: ids.owner,
    type: 'other',
    description: '',
    location: '',
    timezone: 'America/Los_Angeles',
    all_day: false,
    date_start: day(on),
    date_end: day(until),
    date_time_start: instant(on, from),
    date_time_end: instant(until, to),
    workspace_id: project ? projectId(project) : null,
    event_id: project ? eventId(project) : null,
    flow_id: null,
    client_id: null,
    video_conference_type: null,
    video_meeting_id: null,
    video_meeting_link: null,
    phone_call_number: null,
    session_id: null,
    ...details,
  };
}

/**
 * `calendarId` must be the `calendar_id` of the calendar that holds the event; `calendar` passes
 * it on.
 */
const outsideEvent = (
  calendarId: string,
  summary: string,
  time: Pick<OutsideEvent, 'start' | 'end'>,
): OutsideEvent => ({
  id: idOf(`outside event ${summary}`),
  calendarId,
  summary,
  status: 'confirmed',
  ...time,
});

/**
 * Both times are on the same day, so an event that runs past midnight can't be written this way.
 */
const timed = (on: number, from: string, to: string) => ({
  start: {dateTime: instant(on, from), timeZone: 'America/Los_Angeles'},
  end: {dateTime: instant(on, to), timeZone: 'America/Los_Angeles'},
});
/** The start and end of an all-day event. `until` is its last day. */
const allDay = (on: number, until = on) => ({start: {date: day(on)}, end: {date: day(until)}});

function calendar(
  name: string,
  calendar_color: string,
  enabled: boolean,
  events: [string, Pick<OutsideEvent, 'start' | 'end'>][],
): OutsideCalendar {
  const calendar_id = `${name.toLowerCase()}@calendar.example`;
  return {
    _id: idOf(`outside calendar ${name}`),
    user_id: ids.owner,
    calendar_id,
    calendar_name: name,
    calendar_color,
    enabled,
    events: events.map(([summary, time]) => outsideEvent(calendar_id, summary, time)),
  };
}

const calendars = () => [
  calendar('Private', '#7986CB', true, [
    ['Dentist', timed(1, '08:00', '08:45')],
    ["Grandmother's birthday", allDay(5)],
    ['Camping', allDay(12, 13)],
    ['School play', timed(140, '18:00', '20:00')],
  ]),
  calendar('Choir', '#33B679', false, [['Rehearsal', timed(2, '19:00', '21:00')]]),
];

/**
 * The link ends with the session's own id, so both are made from the same text. `details` replaces
 * the defaults, but as its type is just `object`, the compiler doesn't notice a misspelled or
 * wrong field in it.
 */
const session = (session_name: string, minutes: number, details: object) => ({
  _id: idOf(`session ${session_name}`),
  user_id: ids.owner,
  enabled: true,
  schedule_behaviour_type: 'individual' as const,
  session_name,
  session_type: 'video_call' as const,
  window_type: 'indefinitely' as const,
  session_color: 'purple',
  session_duration: {unit_count: minutes, unit_type: 'minutes'},
  shared_member_ids: [],
  session_url: `${OWN_ORIGIN}/schedule/${idOf(`session ${session_name}`)}`,
  ...details,
});

/**
 * Together these cover a session with all defaults, each of the three window types, one shared by
 * three members and one that is switched off.
 */
const sessions = () => [
  session('Intro call', 30, {}),
  session('Studio visit', 60, {session_type: 'in_person', session_color: 'orange', window_type: 'rolling_window'}),
  session('Planning call', 45, {
    schedule_behaviour_type: 'single',
    session_type: 'phone_call',
    session_color: 'light-blue-shade-2',
    window_type: 'fixed_date_range',
    shared_member_ids: [ids.owner, ids.member, ids.admin],
  }),
  session('Old offer', 15, {enabled: false}),
];

export function seedCalendar(records: Records) {
  for (const row of rows()) records.put(meetings, meetingFrom(row));
  for (const outside of calendars()) records.put(outsideCalendars, outside);
  for (const offered of sessions()) records.put(bookingSessions, offered);
}

import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {projects} from './projects';

export type Meeting = Entry & {
  company_id: string;
  owner_id: string;
  title: string;
  type: string;
  description: string;
  location: string;
  timezone: string;
  all_day: boolean;
  date_start: string;
  date_end: string;
  date_time_start: string;
  date_time_end: string;
  workspace_id: string | null;
  event_id: string | null;
  flow_id: string | null;
  client_id: string | null;
  video_conference_type: string | null;
  video_meeting_id: string | null;
  video_meeting_link: string | null;
  phone_call_number: string | null;
  session_id: string | null;
  /** Whether the people of the project were emailed about the meeting. Older meetings don't store this. */
  is_announced?: boolean;
  /** The project of the client who booked the meeting. Its other people don't know about the meeting. */
  booked_into?: string;
};

export const meetings = kind<Meeting>('meeting', 'company_id', 'workspace_id');

export const meetingResponse = (records: Records, meeting: Meeting) => ({
  ...meeting,
  event_name: records.get(projects, meeting.workspace_id ?? undefined)?.event.event_name ?? null,
});

const DAY = {weekday: 'long', month: 'long', day: 'numeric', year: 'numeric'} as const;
const TIME = {hour: 'numeric', minute: '2-digit', timeZoneName: 'short'} as const;

function inWords(timeZone: string | undefined, parts: Intl.DateTimeFormatOptions, times: string[]) {
  const [start, end] = times.map(time => new Date(time));
  const day = new Intl.DateTimeFormat('en-US', {...DAY, timeZone});
  const format = new Intl.DateTimeFormat('en-US', {...DAY, ...parts, timeZone});
  return day.format(start) === day.format(end) ? format.format(start) : format.formatRange(start, end);
}

/** Uses the server's time zone if the given one is unknown. The end is only included if it is on another day. */
export function timeInWords(timezone: string, start: string, end = start) {
  try {
    return inWords(timezone, TIME, [start, end]);
  } catch {
    return inWords(undefined, TIME, [start, end]);
  }
}

export const timeOfMeeting = ({all_day, timezone, ...times}: Meeting) =>
  all_day
    ? inWords('UTC', {}, [times.date_start, times.date_end])
    : timeInWords(timezone, times.date_time_start, times.date_time_end);

/*
 * Converts an event from an outside calendar into a calendar entry. `outsideEventFrom` reduces the
 * start and the end to one text each, from which it derives both the days and the times.
 */
import {dayKey} from '@/core/date/dayKeys';
import {parseDate} from '@/core/date/parseDate';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {type BaseCalendarEvent, CalendarItemType} from './BaseCalendarEvent';

export interface Attendee {
  email?: string;
  displayName?: string;
  systemUserType?: string;
  phoneNumber?: string;
}

interface Point {
  /** Only set for all-day events. */
  date?: string;
  dateTime?: string;
}

interface OutsideRecord {
  id: string;
  calendarId?: string;
  summary?: string;
  start?: Point;
  end?: Point;
  description?: string;
  hangoutLink?: string;
  attendees?: Attendee[];
}

export interface CalendarItemGoogle extends BaseCalendarEvent {
  type: typeof CalendarItemType._GOOGLE;
  /** The key of the event's calendar in `providerCalendarsVisibility`. */
  calendarId: string;
  description?: string;
  videoMeetingLink?: string;
  attendees: Attendee[];
}

/**
 * Prefers the exact time to the plain day. A missing point gives an empty text.
 */
const textOf = (point?: Point) => point?.dateTime ?? point?.date ?? '';

export function outsideEventFrom(raw: object, calendarId: string): CalendarItemGoogle {
  const record = toCamelCaseKeys<OutsideRecord>(raw);
  const [start, end] = [textOf(record.start), textOf(record.end)];
  // The id joins the record's id with its calendar's id, such as "a1_work", so that one event in
  // two calendars makes two entries. `eventId` keeps the record's id alone. A plain start date
  // marks the entry as all-day.
  return {
    type: CalendarItemType._GOOGLE,
    id: `${record.id}_${record.calendarId}`,
    eventId: record.id,
    title: record.summary,
    date: dayKey(start),
    endDate: dayKey(end),
    isTimeLess: !!record.start?.date,
    start: parseDate(start),
    end: parseDate(end),
    calendarId,
    description: record.description,
    videoMeetingLink: record.hangoutLink,
    attendees: record.attendees ?? [],
  };
}

/*
 * Converts a raw meeting record into a calendar entry. `meetingFrom` turns the keys into camel
 * case, derives the days and times for display, and copies the stored fields, without the times,
 * into `fields`.
 */
import {pick} from 'es-toolkit/object/pick';
import {dayKey} from '@/core/date/dayKeys';
import {parseDate} from '@/core/date/parseDate';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {type BaseCalendarEvent, CalendarItemType} from './BaseCalendarEvent';

/** The fields of a meeting that the server stores, without its times. */
export interface MeetingFields {
  /** Missing until the meeting is saved for the first time. */
  id?: string;
  title?: string | null;
  type?: string | null;
  timezone?: string | null;
  workspaceId?: string | null;
  eventId?: string | null;
  eventName?: string | null;
  ownerId?: string | null;
  location?: string | null;
  allDay?: boolean;
  calendlyId?: string | null;
  description?: string | null;
  comments?: unknown;
  source?: string | null;
  clientId?: string | null;
  videoMeetingLink?: string | null;
  videoMeetingId?: string | null;
  videoConferenceType?: string | null;
  phoneCallNumber?: string | null;
  flowId?: string | null;
}

/**
 * `pick` needs these names at run time. The compiler rejects an unknown name here but doesn't
 * notice a missing one, so add each new field of `MeetingFields` to this list too, or
 * `meetingFrom` drops it.
 */
const FIELDS: (keyof MeetingFields)[] = [
  'id',
  'title',
  'type',
  'timezone',
  'workspaceId',
  'eventId',
  'eventName',
  'ownerId',
  'location',
  'allDay',
  'calendlyId',
  'description',
  'comments',
  'source',
  'clientId',
  'videoMeetingLink',
  'videoMeetingId',
  'videoConferenceType',
  'phoneCallNumber',
  'flowId',
];

interface MeetingTimes {
  dateStart?: string | null;
  dateEnd?: string | null;
  dateTimeStart?: string | null;
  dateTimeEnd?: string | null;
}

export interface CalendarItemEvent extends BaseCalendarEvent {
  type: typeof CalendarItemType._ITEM;
  fields: MeetingFields;
}

export function meetingFrom(raw: object): CalendarItemEvent {
  const record = toCamelCaseKeys<MeetingFields & MeetingTimes & {sessionId?: string}>(raw);
  const {allDay = false, dateStart, dateEnd, dateTimeStart, dateTimeEnd} = record;
  // Some records carry their id as `sessionId`. A meeting with neither gets an empty string, both
  // as `id` and in `fields`.
  const id = record.id ?? record.sessionId ?? '';
  // An all-day meeting takes its days from the plain dates first, a timed one from the date-times
  // first. `start` and `end` prefer the date-times in both cases. `||` also skips empty strings,
  // so a blank field falls through to the other one.
  return {
    type: CalendarItemType._ITEM,
    id,
    title: record.title,
    date: dayKey(allDay ? dateStart || dateTimeStart : dateTimeStart || dateStart),
    endDate: dayKey(allDay ? dateEnd || dateTimeEnd : dateTimeEnd || dateEnd),
    isTimeLess: allDay,
    start: parseDate(dateTimeStart || dateStart || ''),
    end: parseDate(dateTimeEnd || dateEnd || ''),
    location: record.location,
    eventId: record.eventId,
    fields: {...pick(record, FIELDS), id},
  };
}

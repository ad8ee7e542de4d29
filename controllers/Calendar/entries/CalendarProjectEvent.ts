/*
 * Converts a project's record into a calendar entry. The days are taken over as texts, while the
 * written times are combined with a day and the project's time zone to get exact moments.
 */
import {getMomentTimezone} from '@/constants/getMomentTimezone';
import {moment} from '@/core/moment';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {type BaseCalendarEvent, CalendarItemType} from './BaseCalendarEvent';

export interface ProjectDates {
  id: string;
  eventName?: string | null;
  eventDate?: string | null;
  eventEndDate?: string | null;
  /** Such as "7:30 pm", in the project's own time zone. */
  eventTimeStart?: string | null;
  eventTimeEnd?: string | null;
  /** Such as "PDT". */
  eventTimezone?: string | null;
  eventLocation?: string | null;
  isTeamMemberEvent?: boolean;
  isBooked?: boolean;
}

export interface CalendarProjectEvent extends BaseCalendarEvent {
  type: typeof CalendarItemType._WORKSPACE | typeof CalendarItemType._WORKSPACE_TENTATIVE;
  isTeamProject: boolean;
}

/**
 * Reads the date and time as a clock in the given zone would show them, or in UTC if the zone is
 * unknown. A text that can't be parsed gives undefined, not an invalid `Date`.
 */
function momentOf(date: string, time: string, zone?: string | null) {
  const name = getMomentTimezone(zone) ?? 'UTC';
  const found = moment.tz(`${date} ${time}`, 'YYYY-MM-DD h:mm a', name);
  return found.isValid() ? found.toDate() : undefined;
}

/** `isKnown`: the app has loaded the project, so the member belongs to it. */
export function projectEventFrom(raw: object, isKnown: boolean): CalendarProjectEvent {
  // Without an end date, the end time belongs to the first day: "2030-05-13" with "10:00 pm" ends
  // that same evening. A time without a date gives no moment. A project that the app hasn't loaded
  // counts as a team project, whatever the record says.
  const record = toCamelCaseKeys<ProjectDates>(raw);
  const {id, eventDate, eventEndDate, eventTimeStart, eventTimeEnd, eventTimezone} = record;
  const {_WORKSPACE, _WORKSPACE_TENTATIVE} = CalendarItemType;
  return {
    type: record.isBooked ? _WORKSPACE : _WORKSPACE_TENTATIVE,
    id,
    eventId: id,
    title: record.eventName,
    date: eventDate || undefined,
    endDate: eventEndDate || undefined,
    isTimeLess: !eventTimeStart,
    start: eventDate && eventTimeStart ? momentOf(eventDate, eventTimeStart, eventTimezone) : undefined,
    end: eventDate && eventTimeEnd ? momentOf(eventEndDate || eventDate, eventTimeEnd, eventTimezone) : undefined,
    location: record.eventLocation,
    isTeamProject: !!record.isTeamMemberEvent || !isKnown,
  };
}

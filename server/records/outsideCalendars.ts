/*
 * Describes a member's outside calendar as one record that carries its events inside it, so an
 * event has no record of its own.
 */
import {type Entry, kind} from '../storage/kind';

export type OutsideEvent = {
  id: string;
  calendarId: string;
  summary: string;
  /**
   * Both forms are optional, so code that reads a time has to cope with either one missing.
   */
  start: {date?: string; dateTime?: string; timeZone?: string};
  end: {date?: string; dateTime?: string; timeZone?: string};
  status: string;
  description?: string;
  hangoutLink?: string;
  attendees?: {email: string}[];
};

/** A member's calendar from another calendar service, with its events. */
export type OutsideCalendar = Entry & {
  user_id: string;
  calendar_id: string;
  calendar_name: string;
  calendar_color: string;
  enabled: boolean;
  events: OutsideEvent[];
};

export const outsideCalendars = kind<OutsideCalendar>('outside_calendar', 'user_id');

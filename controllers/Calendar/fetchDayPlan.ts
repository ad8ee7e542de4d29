import {CALENDAR_EVENT_TYPE} from '@/constants/AppConstants/CALENDAR_EVENT_TYPE';
import {Log} from '@/core/Log';
import {deviceCalendar} from '@/platform/calendar';
import type {CalendarEntry} from './CalendarEntry';
import {getQNEventsForDate} from './getQNEventsForDate';
import {mergeEntries} from './mergeEntries';

interface Days {
  from: Date;
  to: Date;
  /** The project that asks is no news. */
  excludedEventId: string;
}

export interface DayPlan {
  eventsList: CalendarEntry[];
  /** A calendar could not be read: an empty list then does not mean a free day. */
  isIncomplete: boolean;
}

/** Reads the member's own calendar and, when it is allowed, those of the phone. */
export async function fetchDayPlan({from, to, excludedEventId}: Days, isDeviceAllowed: boolean): Promise<DayPlan> {
  const read = (entries: Promise<CalendarEntry[] | null>) =>
    entries.catch(error => {
      Log.log('A calendar could not be read', error);
      return null;
    });
  const parts = await Promise.all([
    read(getQNEventsForDate(from, to, excludedEventId)),
    isDeviceAllowed ? read(deviceEntries(from, to)) : [],
  ]);
  return {eventsList: mergeEntries(parts.flatMap(part => part ?? [])), isIncomplete: parts.includes(null)};
}

/** From the first minute of the first day to the last of the last. */
async function deviceEntries(from: Date, to: Date) {
  const start = new Date(from.getFullYear(), from.getMonth(), from.getDate());
  const end = new Date(to.getFullYear(), to.getMonth(), to.getDate(), 23, 59, 59);
  const events = await deviceCalendar.events(start, end);
  return events.map(
    ({title, startDate, endDate, allDay}): CalendarEntry => ({
      title,
      startDate,
      endDate,
      allDay,
      eventRecordType: CALENDAR_EVENT_TYPE.IOS_ICAL_EVENT,
    }),
  );
}

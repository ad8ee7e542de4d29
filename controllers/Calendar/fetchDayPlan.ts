/*
 * Collects what is on the member's calendars for a range of days. The member's projects and
 * meetings and, if allowed, the device's events are read in parallel; then each entry is cut to
 * the range and the lists are merged.
 */
import {CALENDAR_EVENT_TYPE} from '@/constants/AppConstants/CALENDAR_EVENT_TYPE';
import {Log} from '@/core/Log';
import {deviceCalendar} from '@/platform/calendar';
import type {CalendarEntry} from './CalendarEntry';
import {getQNEventsForDate} from './getQNEventsForDate';
import {mergeEntries} from './mergeEntries';

interface Days {
  from: Date;
  to: Date;
  excludedEventId: string;
}

export interface DayPlan {
  eventsList: CalendarEntry[];
  /** True if a calendar could not be loaded. An empty list then doesn't mean that the day is free. */
  isIncomplete: boolean;
}

export async function fetchDayPlan({from, to, excludedEventId}: Days, isDeviceAllowed: boolean): Promise<DayPlan> {
  const read = (entries: Promise<CalendarEntry[] | null>) =>
    entries.catch(error => {
      // A failure becomes null instead of a rejection, so the other calendar's entries are still
      // shown. The null later sets `isIncomplete`, as it does when nobody is signed in.
      Log.log('A calendar could not be read', error);
      return null;
    });
  // A device calendar that isn't allowed counts as an empty list, so it doesn't make the plan
  // incomplete.
  const parts = await Promise.all([
    read(getQNEventsForDate(from, to, excludedEventId)),
    isDeviceAllowed ? read(deviceEntries(from, to)) : [],
  ]);
  const entries = parts.flatMap(part => part ?? []).map(entry => cutToDays(entry, from, to));
  return {eventsList: mergeEntries(entries), isIncomplete: parts.includes(null)};
}

const midnight = (date: Date, days = 0) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

/** Limits an entry's times to the given days. An entry under 24 hours keeps its end, so a party can end at 1 AM. */
function cutToDays(entry: CalendarEntry, from: Date, to: Date): CalendarEntry {
  const [first, next] = [midnight(from), midnight(to, 1)];
  const {startDate, endDate, allDay} = entry;
  // Entries that don't overlap the range stay as they are, since cutting them could put the end
  // before the start.
  if (allDay || !(startDate < next && endDate > first)) return entry;
  const dayLater = new Date(startDate);
  dayLater.setDate(startDate.getDate() + 1);
  // For May 14, a project from May 13, 2 PM to May 15, 11 AM becomes midnight to midnight and
  // all-day. For May 15 it becomes 12 AM to 11 AM.
  return {
    ...entry,
    startDate: new Date(Math.max(+startDate, +first)),
    endDate: endDate < dayLater ? endDate : new Date(Math.min(+endDate, +next)),
    allDay: startDate <= first && endDate >= next,
  };
}

async function deviceEntries(from: Date, to: Date) {
  const start = midnight(from);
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

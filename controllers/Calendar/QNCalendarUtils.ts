/*
 * Works out which days still have to be loaded and writes an entry's dates and times as text.
 * Nothing here holds state: the caller passes in the loaded bounds, the entry and the day. Days
 * are keys such as "2024-05-01", which sort as strings in the order of the calendar, so plain
 * comparisons are enough.
 */
import {dateOfDay, daysApart, monthStart} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';
import {CalendarItemType, isMultiDay} from './entries/BaseCalendarEvent';

/** The first loaded day and the day after the last one, such as "2030-03-01". */
interface Bounds {
  minDate?: string;
  maxDate?: string;
}

const {_WORKSPACE, _WORKSPACE_TENTATIVE} = CalendarItemType;
const isProject = ({type}: AnyCalendarEvent) => type === _WORKSPACE || type === _WORKSPACE_TENTATIVE;

/**
 * Drops a missing part together with the dash: a start alone gives "09:30AM".
 */
const span = (start?: string, end?: string) => [start, end].filter(Boolean).join(' - ');
const longDay = (day: string) => formatWithPattern(dateOfDay(day), 'dddd MMM D, YYYY');

export const QNCalendarUtils = {
  getSharedCalendarId: (userId: string) => `team_${userId}`,

  /** The days to load so that `day`'s month is loaded and no gap remains. `undefined` if nothing is missing. */
  calculateMinMaxDate(day: string, {minDate, maxDate}: Bounds): Required<Bounds> | undefined {
    const [start, next] = [monthStart(day), monthStart(day, 1)];
    if (!minDate || !maxDate) return {minDate: start, maxDate: next};
    // Reaches up to the loaded days, not just to the end of the month. Otherwise the two bounds
    // could no longer describe the loaded days as one block.
    if (start < minDate) return {minDate: start, maxDate: minDate};
    if (next > maxDate) return {minDate: maxDate, maxDate: next};
  },

  /** When an entry takes place on `day`: "09:30AM - 10:30AM", "All day" or "(Day 2/3) until 05:00PM". */
  getEventTimeDateDuration(entry: AnyCalendarEvent, day: string) {
    // An entry without a date is treated as being on `day`, and one without an end date as ending
    // on the day it starts.
    const {date = day, endDate = date, isTimeLess} = entry;
    const pattern = isProject(entry) ? 'h:mm A' : 'hh:mmA';
    const [start, end] = [entry.start, entry.end].map(time =>
      time && !isTimeLess ? formatWithPattern(time, pattern) : undefined,
    );
    if (!isMultiDay(entry)) return isTimeLess ? 'All day' : start && span(start, end);

    // Both numbers count from 1. For May 3 to May 5, seen on May 4, the distances 1 and 2 give
    // "(Day 2/3)".
    const label = `(Day ${daysApart(date, day) + 1}/${daysApart(date, endDate) + 1})`;
    if (day === date && start) return `${label} from ${start}`;
    if (day === endDate && end) return `${label} until ${end}`;
    // On a day in between, a project repeats its hours after the label, while a meeting shows the
    // label alone.
    return isProject(entry) && start ? `${label} ${span(start, end)}` : label;
  },

  getDateRangeToDisplayInMeeting(entry: AnyCalendarEvent) {
    const {date, endDate, start, end} = entry;
    if (!date) return '';
    const isLong = isMultiDay(entry);
    const lastDay = longDay(endDate || date);
    if (entry.isTimeLess) return [isLong ? `${longDay(date)} -\n${lastDay}` : lastDay, 'All day'].join('\n');

    const [from, to] = [start, end].map(time => time && formatWithPattern(time, 'hh:mma'));
    if (!endDate) return lastDay;
    return isLong ? `${longDay(date)} ${from} -\n${lastDay} ${to}` : `${lastDay}\n${span(from, to)}`;
  },
};

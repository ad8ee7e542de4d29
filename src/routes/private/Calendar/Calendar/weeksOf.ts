import {addDays, dateOfDay, monthStart} from '@/core/date/dayKeys';

export const sundayBefore = (day: string) => addDays(day, -dateOfDay(day).getDay());

/** Returns the Sunday of each week of a month. `month` is the month's first day. */
export function weeksOf(month: string) {
  const next = monthStart(month, 1);
  const weeks: string[] = [];
  for (let sunday = sundayBefore(month); sunday < next; sunday = addDays(sunday, 7)) weeks.push(sunday);
  return weeks;
}

/**
 * Returns the month to load next: first the visible month, then the months that contain the chosen day's week. If all
 * of them are loaded, returns the visible month.
 */
export function monthToLoad(month: string, day: string, isLoaded: (day: string) => boolean) {
  const sunday = sundayBefore(day);
  const months = [month, monthStart(sunday), monthStart(addDays(sunday, 6))];
  return months.find(first => !isLoaded(first)) ?? month;
}

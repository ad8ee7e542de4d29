import {addDays, dateOfDay, monthStart} from '@/core/date/dayKeys';

export const sundayBefore = (day: string) => addDays(day, -dateOfDay(day).getDay());

/** The Sundays that begin the weeks of a month, given by its first day. */
export function weeksOf(month: string) {
  const next = monthStart(month, 1);
  const weeks: string[] = [];
  for (let sunday = sundayBefore(month); sunday < next; sunday = addDays(sunday, 7)) weeks.push(sunday);
  return weeks;
}

/** The month that shows comes first, then those into which the week of the chosen day reaches. */
export function monthToLoad(month: string, day: string, isLoaded: (day: string) => boolean) {
  const sunday = sundayBefore(day);
  const months = [month, monthStart(sunday), monthStart(addDays(sunday, 6))];
  return months.find(first => !isLoaded(first)) ?? month;
}

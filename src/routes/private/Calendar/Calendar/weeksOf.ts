import {addDays, dateOfDay, monthStart} from '@/core/date/dayKeys';

export const sundayBefore = (day: string) => addDays(day, -dateOfDay(day).getDay());

/** The Sundays that begin the weeks of a month, given by its first day. */
export function weeksOf(month: string) {
  const next = monthStart(month, 1);
  const weeks: string[] = [];
  for (let sunday = sundayBefore(month); sunday < next; sunday = addDays(sunday, 7)) weeks.push(sunday);
  return weeks;
}

import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';

const NAMES: Record<number, string> = {[-1]: 'Yesterday', 0: 'Today', 1: 'Tomorrow'};
const MS_PER_DAY = 24 * 60 * 60 * 1000;

const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / MS_PER_DAY;

/** Returns the due date of a task as a text, for example "Today" or "Mar 5, 2024". */
export function dueDayText(dueDate?: string | null, now = new Date()) {
  const date = dueDate ? parseDate(dueDate.slice(0, 10)) : undefined;
  if (!date) return 'No date';
  return NAMES[dayNumber(date) - dayNumber(now)] ?? formatWithPattern(date, 'MMM D, YYYY');
}

import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';

/** "Mar 05, 2024" for a day key. */
export function dueDateText(dueDate?: string | null) {
  const date = dueDate ? parseDate(dueDate) : undefined;
  return date ? formatWithPattern(date, 'MMM DD, YYYY') : '';
}

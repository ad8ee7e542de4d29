import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';

/** Formats a date such as "2024-03-05" as "Mar 05, 2024". */
export function dueDateText(dueDate?: string | null) {
  const date = dueDate ? parseDate(dueDate) : undefined;
  return date ? formatWithPattern(date, 'MMM DD, YYYY') : '';
}

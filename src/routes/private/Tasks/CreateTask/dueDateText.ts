import {printDate} from '@/core/date/printDate';
import {readDate} from '@/core/date/readDate';

/** "Mar 05, 2024" for a day key. */
export function dueDateText(dueDate?: string | null) {
  const date = dueDate ? readDate(dueDate) : undefined;
  return date ? printDate(date, 'MMM DD, YYYY') : '';
}

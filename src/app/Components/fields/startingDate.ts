/**
 * Turns the value of a field into the date with which a picker opens, and falls back to the
 * current time if no valid date can be read from it.
 */
const DAY_KEY = /^(\d{4})-(\d{2})-(\d{2})$/;

/** A text such as "2024-03-05" means this day in the member's own time zone. */
export function startingDate(value: unknown): Date {
  const date = readDate(value);
  return date && !Number.isNaN(date.getTime()) ? date : new Date();
}

function readDate(value: unknown): Date | undefined {
  if (value instanceof Date) return value;
  if (typeof value === 'string' && value) {
    const [, year, month, day] = DAY_KEY.exec(value) ?? [];
    // Months count from 0, so "2024-03-05" becomes `new Date(2024, 2, 5)`. `new
    // Date('2024-03-05')` would mean midnight in UTC, which is still March 4 in Los Angeles.
    return year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(value);
  }
  return isMoment(value) ? value.toDate() : undefined;
}

const isMoment = (value: unknown): value is {toDate(): Date} =>
  typeof (value as {toDate?: unknown} | undefined)?.toDate === 'function';

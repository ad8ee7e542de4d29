const two = (number: number) => String(number).padStart(2, '0');

function dateIn(days: number) {
  const date = new Date();
  date.setHours(0, 0, 0, 0);
  date.setDate(date.getDate() + days);
  return date;
}

/** The calendar day of this time in the server's time zone, as "YYYY-MM-DD". */
export const dayAt = (time: Date) => `${time.getFullYear()}-${two(time.getMonth() + 1)}-${two(time.getDate())}`;

const NOON_IN_UTC = 'T12:00:00.000Z';

/** Noon of this day in UTC, for values whose day the app reads in UTC, such as the date of a payout. */
export const noonInUtc = (day: string) => day + NOON_IN_UTC;

/**
 * The calendar day of an instant in the server's time zone. A plain day is returned as it is. Noon in UTC always means
 * its own day: payments marked as paid by hand used to be stored with this time, and in New Zealand it is already the
 * next day then.
 */
export const dayOf = (text: string) =>
  /^\d{4}-\d\d-\d\dT/.test(text) && !text.endsWith(NOON_IN_UTC) ? dayAt(new Date(text)) : text.slice(0, 10);

const noonOf = (day: string) => new Date(`${day}T12:00`).toISOString();

/** Without a time zone, so that phones in all time zones show the same day. */
export const onItsDay = (instant: string) => `${dayOf(instant)}T12:00:00`;

/**
 * The instant for something of which only the day is known: noon of that day. If today's noon is still to come, it is
 * the present moment, because later actions of this morning would otherwise count as earlier.
 */
export function doneOn(day: string | null) {
  const now = new Date().toISOString();
  const noon = day ? noonOf(day) : now;
  return day === dayOf(now) && now < noon ? now : noon;
}

/** The day that is `days` days after today, or before it if negative. */
export const day = (days: number) => dayAt(dateIn(days));

/** The instant of a time such as "14:30" on the day that is `days` days after today. */
export function instant(days: number, time = '12:00') {
  const [hours, minutes] = time.split(':').map(Number);
  const date = dateIn(days);
  date.setHours(hours, minutes);
  return date.toISOString();
}

/** Like `instant`, but never in the future. */
export function past(days: number, time?: string) {
  return [instant(days, time), new Date().toISOString()].sort()[0];
}

/** If the resulting month is too short, the result is its last day: a month after January 31 is February 28. */
export function later(start: Date, count: number, unit: string) {
  const end = new Date(start);
  if (/^month/.test(unit)) {
    end.setUTCMonth(end.getUTCMonth() + count);
    if (end.getUTCDate() !== start.getUTCDate()) end.setUTCDate(0);
  } else if (/^hour/.test(unit)) {
    end.setUTCHours(end.getUTCHours() + count);
  } else {
    end.setUTCDate(end.getUTCDate() + count * (/^week/.test(unit) ? 7 : 1));
  }
  return end;
}

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** "Mar 05, 2027", from a day or an instant. */
export function formatDay(text: string | null | undefined) {
  const [year, month, day] = text ? dayOf(text).split('-') : [];
  return day ? `${MONTHS[Number(month) - 1]} ${day}, ${year}` : '';
}

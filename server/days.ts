const two = (number: number) => String(number).padStart(2, '0');

function dateIn(days: number) {
  const date = new Date();
  date.setHours(0, 0, 0, 0);
  date.setDate(date.getDate() + days);
  return date;
}

/** The day that it is then where the service runs, as "YYYY-MM-DD". */
export const dayAt = (time: Date) => `${time.getFullYear()}-${two(time.getMonth() + 1)}-${two(time.getDate())}`;

const NOON_IN_UTC = 'T12:00:00.000Z';

/** A day for whoever reads it in UTC, as the app does with that of a deposit. */
export const noonInUtc = (day: string) => day + NOON_IN_UTC;

/**
 * The day of an instant where the service runs; a day stays as it is. Noon in UTC stands for its own day: payments that
 * were marked by hand used to be kept so, and it is the next day in New Zealand.
 */
export const dayOf = (text: string) =>
  /^\d{4}-\d\d-\d\dT/.test(text) && !text.endsWith(NOON_IN_UTC) ? dayAt(new Date(text)) : text.slice(0, 10);

/** Noon of a day where the service runs. */
const noonOf = (day: string) => new Date(`${day}T12:00`).toISOString();

/** The same day for phones in every zone: they read a time that names none by their own clocks. */
export const onItsDay = (instant: string) => `${dayOf(instant)}T12:00:00`;

/**
 * When something was done that is known by its day: at noon. Where that is still to come today it is this moment: what is
 * done after it would count as earlier.
 */
export function doneOn(day: string | null) {
  const now = new Date().toISOString();
  const noon = day ? noonOf(day) : now;
  return day === dayOf(now) && now < noon ? now : noon;
}

/** The day that many days from today. */
export const day = (days: number) => dayAt(dateIn(days));

/** A time such as "14:30" on that day, as an instant. */
export function instant(days: number, time = '12:00') {
  const [hours, minutes] = time.split(':').map(Number);
  const date = dateIn(days);
  date.setHours(hours, minutes);
  return date.toISOString();
}

/** The same for what has happened: where that time of today is yet to come, it is this moment. */
export function past(days: number, time?: string) {
  return [instant(days, time), new Date().toISOString()].sort()[0];
}

/**
 * So many hours, days, weeks or months later, or earlier where the count is negative. A month that is too short ends the count
 * on its last day.
 */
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

const two = (number: number) => String(number).padStart(2, '0');

function dateIn(days: number) {
  const date = new Date();
  date.setHours(0, 0, 0, 0);
  date.setDate(date.getDate() + days);
  return date;
}

/** The day that it is then where the service runs, as "YYYY-MM-DD". */
export const dayAt = (time: Date) => `${time.getFullYear()}-${two(time.getMonth() + 1)}-${two(time.getDate())}`;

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
export function dayInWords(text: string | null | undefined) {
  const [year, month, day] = text?.slice(0, 10).split('-') ?? [];
  return day ? `${MONTHS[Number(month) - 1]} ${day}, ${year}` : '';
}

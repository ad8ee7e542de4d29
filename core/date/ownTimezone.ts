import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {getMomentTimezone} from '@/constants/getMomentTimezone';

/** Whether the local time in this time zone is the same as on this device. */
const isSameThere = (time: Date, code: string) =>
  time.toLocaleString('en-US', {timeZone: getMomentTimezone(code)}) === time.toLocaleString('en-US');

/**
 * Finds the time zone of this device among those that a project can have. On a single day, several can have the same
 * local time: in summer, Puerto Rico has that of New York. So the right one must match in winter and in summer.
 */
export function ownTimezone(day: Date) {
  const year = day.getFullYear();
  const noon = new Date(year, day.getMonth(), day.getDate(), 12);
  const found = TIMEZONES.map(({value}) => value).filter(code => isSameThere(noon, code));
  return found.find(code => [0, 6].every(month => isSameThere(new Date(year, month), code))) ?? found[0];
}

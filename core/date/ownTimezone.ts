import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {getMomentTimezone} from '@/constants/getMomentTimezone';

/** Whether the local time in this time zone is the same as on this device. */
const isSameThere = (time: Date, code: string) =>
  time.toLocaleString('en-US', {timeZone: getMomentTimezone(code)}) === time.toLocaleString('en-US');

/** Compares winter and summer: in summer, Puerto Rico has the same local time as New York. */
export function ownTimezone(day: Date) {
  const year = day.getFullYear();
  const noon = new Date(year, day.getMonth(), day.getDate(), 12);
  const found = TIMEZONES.map(({value}) => value).filter(code => isSameThere(noon, code));
  return found.find(code => [0, 6].every(month => isSameThere(new Date(year, month), code))) ?? found[0];
}

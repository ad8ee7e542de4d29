import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {getMomentTimezone} from '@/constants/getMomentTimezone';

/** Whether clocks there show what the clock of this device does. */
const isSameThere = (time: Date, code: string) =>
  time.toLocaleString('en-US', {timeZone: getMomentTimezone(code)}) === time.toLocaleString('en-US');

/**
 * The zone of this device's clock, of those that a project can have. Several have the same hours on one day: in summer
 * Puerto Rico has New York's. Only the right one has them in winter and in summer.
 */
export function ownTimezone(day: Date) {
  const year = day.getFullYear();
  const noon = new Date(year, day.getMonth(), day.getDate(), 12);
  const found = TIMEZONES.map(({value}) => value).filter(code => isSameThere(noon, code));
  return found.find(code => [0, 6].every(month => isSameThere(new Date(year, month), code))) ?? found[0];
}

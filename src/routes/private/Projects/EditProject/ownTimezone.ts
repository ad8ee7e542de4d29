import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {getMomentTimezone} from '@/constants/getMomentTimezone';

/** Whether clocks there show what the member's own clock does. */
const isSameThere = (time: Date, code: string) =>
  time.toLocaleString('en-US', {timeZone: getMomentTimezone(code)}) === time.toLocaleString('en-US');

/**
 * The zone of the member's own clock, of those that a project can have. Several have the same hours on one day: in summer
 * Puerto Rico has New York's. Only the right one has them half a year later, too.
 */
export function ownTimezone(day: Date) {
  const [noon, later] = [0, 6].map(months => new Date(day.getFullYear(), day.getMonth() + months, day.getDate(), 12));
  const found = TIMEZONES.map(({value}) => value).filter(code => isSameThere(noon, code));
  return found.find(code => isSameThere(later, code)) ?? found[0];
}

/*
 * Checks that a search for one local day keeps the events that touch it and drops its neighbours,
 * in zones with clock changes and large offsets. All-day events go in as UTC midnights and must
 * come out as local ones.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {eventsBetween} from './eventsBetween';

afterEach(() => void vi.unstubAllEnvs());

const wholeDays = (first: string, next: string) => ({
  title: `${first} to ${next}`,
  startDate: new Date(`${first}T00:00:00.000Z`),
  endDate: new Date(`${next}T00:00:00.000Z`),
  allDay: true,
});

const timed = (title: string, startDate: Date, endDate: Date) => ({title, startDate, endDate, allDay: false});

test.each([
  {zone: 'America/Los_Angeles', day: [2030, 3, 10]}, // 23 hours
  {zone: 'America/New_York', day: [2030, 11, 3]}, // 25 hours
  {zone: 'UTC', day: [2030, 6, 1]},
  {zone: 'Europe/Berlin', day: [2030, 3, 31]},
  {zone: 'America/Santiago', day: [2030, 9, 8]}, // begins at one o'clock
  {zone: 'Pacific/Kiritimati', day: [2030, 1, 1]}, // 14 hours before UTC
  {zone: 'Pacific/Pago_Pago', day: [2030, 12, 31]}, // 11 hours after it
])('in $zone a day only has its own events', ({zone, day: [year, month, date]}) => {
  vi.stubEnv('TZ', zone);
  const at = (days: number, hour = 0) => new Date(year, month - 1, date + days, hour);
  // Formats in UTC so that the zone under test can't shift the date: for 10 March, `key(1)` is
  // "2030-03-11".
  const key = (days: number) => new Date(Date.UTC(year, month - 1, date + days)).toISOString().slice(0, 10);
  const [from, to] = [at(0), new Date(year, month - 1, date, 23, 59, 59)];

  const today = wholeDays(key(0), key(1));
  const trip = wholeDays(key(-1), key(2));
  const party = timed('until two', at(-1, 22), at(0, 2));
  // An event that ends exactly at `from` is dropped, but one without length that starts there
  // stays, because `startDate >= from` lets it through.
  const found = eventsBetween(from, to, [
    wholeDays(key(-1), key(0)),
    today,
    wholeDays(key(1), key(2)),
    trip,
    timed('until midnight', at(-1, 20), from),
    party,
    timed('at midnight', from, from),
  ]);

  expect(found).toEqual([
    {...today, startDate: from, endDate: at(1)},
    {...trip, startDate: at(-1), endDate: at(2)},
    party,
    timed('at midnight', from, from),
  ]);
});

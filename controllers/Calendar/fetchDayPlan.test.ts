import {afterAll, afterEach, beforeAll, expect, test, vi} from 'vitest';
import {signInMember} from '@/model/testing';
import {deviceCalendar} from '@/platform/calendar';
import {eventId} from '@/service/seed/projects';
import {startForTests} from '@/service/testing';
import {fetchDayPlan} from './fetchDayPlan';

let service: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  service = await startForTests();
  await signInMember(service);
});
afterAll(() => service.close());
afterEach(() => vi.restoreAllMocks());

const today = new Date();
const days = {from: today, to: today, excludedEventId: 'none'};
const wedding = 'Whitaker & Cole Wedding';
const titles = async (...asked: Parameters<typeof fetchDayPlan>) =>
  (await fetchDayPlan(...asked)).eventsList.map(({title}) => title);

test("the member's other projects and meetings stand on the day, the project that asks does not", async () => {
  const all = await titles(days, false);
  expect(all).toContain(wedding);
  expect(all.length).toBeGreaterThan(1);
  expect(await titles({...days, excludedEventId: eventId(wedding)}, false)).toEqual(
    all.filter(title => title !== wedding),
  );
});

test('an event that is in both calendars shows once; whole days come first, then the clock decides', async () => {
  const {eventsList: own} = await fetchDayPlan(days, false);
  const at = (hour: number) => new Date(today.getFullYear(), today.getMonth(), today.getDate(), hour);
  const early = {title: 'Early walk', startDate: at(0), endDate: at(1), allDay: false};
  const holiday = {title: 'Holiday', startDate: at(0), endDate: at(24), allDay: true};
  const timed = own.find(({allDay}) => !allDay);
  vi.spyOn(deviceCalendar, 'events').mockResolvedValue([early, holiday, ...(timed ? [timed] : [])]);

  const merged = await titles(days, true);
  expect(merged).toHaveLength(own.length + 2);
  expect(merged.indexOf('Holiday')).toBeLessThan(merged.indexOf('Early walk'));
  expect(merged.indexOf('Early walk')).toBeLessThan(merged.indexOf(timed?.title ?? ''));
});

test('a calendar that could not be read is told, so that nobody takes the day for free', async () => {
  vi.spyOn(deviceCalendar, 'events').mockResolvedValue([]);
  await service.failNext('users/*');
  expect(await fetchDayPlan(days, true)).toEqual({eventsList: [], isIncomplete: true});

  vi.spyOn(deviceCalendar, 'events').mockRejectedValue(new Error('no access'));
  const {eventsList, isIncomplete} = await fetchDayPlan(days, true);
  expect(eventsList.map(({title}) => title)).toContain(wedding);
  expect(isIncomplete).toBe(true);
});

/*
 * Tests the plan of a day against a local test server with a signed-in member. The first tests use
 * the seeded projects and meetings and replace the device calendar where needed; the last one
 * replaces the server's answer and checks a project's hours day by day in several time zones.
 */
import {afterAll, afterEach, beforeAll, expect, test, vi} from 'vitest';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {UserService} from '@/core/UserService';
import {signInMember} from '@/model/testing';
import {deviceCalendar} from '@/platform/calendar';
import {eventId} from '@/server/seed/projects';
import {startForTests} from '@/server/testing';
import {fetchDayPlan} from './fetchDayPlan';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
  await signInMember(server);
});
afterAll(() => server.close());
// Undoes the spies and the stubbed `TZ`, which would otherwise carry over into the next test.
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllEnvs();
});

/**
 * These tests rely on the seed placing the wedding, and at least one more entry, on the current
 * day.
 */
const today = new Date();
const days = {from: today, to: today, excludedEventId: 'none'};
const wedding = 'Whitaker & Cole Wedding';
const titles = async (...asked: Parameters<typeof fetchDayPlan>) =>
  (await fetchDayPlan(...asked)).eventsList.map(({title}) => title);

test("a day lists the member's projects and meetings, except the project for which it is shown", async () => {
  const all = await titles(days, false);
  expect(all).toContain(wedding);
  // With a single entry, the filtered list below would be empty and would prove little about the
  // other entries.
  expect(all.length).toBeGreaterThan(1);
  expect(await titles({...days, excludedEventId: eventId(wedding)}, false)).toEqual(
    all.filter(title => title !== wedding),
  );
});

test('an event in both calendars is listed once, and all-day events come first', async () => {
  const {eventsList: own} = await fetchDayPlan(days, false);
  // Hour 24 rolls over to the next midnight, so the holiday fills the whole day.
  const at = (hour: number) => new Date(today.getFullYear(), today.getMonth(), today.getDate(), hour);
  const early = {title: 'Early walk', startDate: at(0), endDate: at(1), allDay: false};
  const holiday = {title: 'Holiday', startDate: at(0), endDate: at(24), allDay: true};
  const timed = own.find(({allDay}) => !allDay);
  // The device also returns one of the member's own timed events. It must merge with its twin,
  // which is why the list grows by two and not by three.
  vi.spyOn(deviceCalendar, 'events').mockResolvedValue([early, holiday, ...(timed ? [timed] : [])]);

  const merged = await titles(days, true);
  expect(merged).toHaveLength(own.length + 2);
  // Both start at midnight, so their order shows that all-day events come first, not just earlier
  // ones.
  expect(merged.indexOf('Holiday')).toBeLessThan(merged.indexOf('Early walk'));
  expect(merged.indexOf('Early walk')).toBeLessThan(merged.indexOf(timed?.title ?? ''));
});

test('a day is marked as incomplete if a calendar could not be loaded', async () => {
  vi.spyOn(deviceCalendar, 'events').mockResolvedValue([]);
  // The device calendar answers with no events and the server fails. The list is empty, and
  // `isIncomplete` is what tells this from a free day.
  await server.failNext('users/*');
  expect(await fetchDayPlan(days, true)).toEqual({eventsList: [], isIncomplete: true});

  // Now the device calendar fails: the server's entries must still be listed.
  vi.spyOn(deviceCalendar, 'events').mockRejectedValue(new Error('no access'));
  const {eventsList, isIncomplete} = await fetchDayPlan(days, true);
  expect(eventsList.map(({title}) => title)).toContain(wedding);
  expect(isIncomplete).toBe(true);
});

// `on` holds the first and last day, `at` the written times, and `told` the hours expected on each
// day, counted from the first. The times are Pacific, while `zone` is the phone's: 2:00 pm on May
// 13 is 5 PM in New York. In Tokyo it is 6 AM on May 14, outside the requested day, so those hours
// stay uncut.
test.each([
  {
    name: 'a project over three days',
    on: ['05-13', '05-15'],
    at: ['2:00 pm', '11:00 am'],
    told: ['2 PM-12 AM', 'ALL', '12 AM-11 AM'],
  },
  {
    name: 'a project over three days without an end time',
    on: ['05-13', '05-15'],
    at: ['2:00 pm', ''],
    told: ['2 PM-12 AM', 'ALL', 'ALL'],
  },
  {name: 'a project over three days without times', on: ['05-13', '05-15'], at: ['', ''], told: ['ALL', 'ALL', 'ALL']},
  {name: 'an evening', on: ['05-13', '05-13'], at: ['5:00 pm', '11:00 pm'], told: ['5 PM-11 PM']},
  {name: 'an evening without an end time', on: ['05-13', null], at: ['5:00 pm', null], told: ['5 PM-12 AM']},
  {name: 'a party after midnight', on: ['05-13', null], at: ['5:00 pm', '1:00 am'], told: ['5 PM-1 AM']},
  {
    name: 'a party after midnight with an end date',
    on: ['05-13', '05-14'],
    at: ['5:00 pm', '1:00 am'],
    told: ['5 PM-1 AM', '12 AM-1 AM'],
  },
  {name: 'an end before the start', on: ['05-13', '05-01'], at: ['2:00 pm', '4:00 pm'], told: ['2 PM-4 PM']},
  {name: 'a project with texts instead of times', on: ['05-13', null], at: ['later', 'late'], told: ['ALL']},
  {
    name: 'a project over a day of 23 hours',
    on: ['03-09', '03-11'],
    at: ['2:00 pm', '11:00 am'],
    told: ['2 PM-12 AM', 'ALL', '12 AM-11 AM'],
  },
  {
    name: 'a project over a day of 25 hours',
    on: ['11-02', '11-04'],
    at: ['2:00 pm', '11:00 am'],
    told: ['2 PM-12 AM', 'ALL', '12 AM-11 AM'],
  },
  {
    name: 'a project on a phone farther east',
    zone: 'America/New_York',
    on: ['05-13', null],
    at: ['2:00 pm', '10:00 pm'],
    told: ['5 PM-1 AM'],
  },
  {
    name: 'a project on a phone where it is already the next day',
    zone: 'Asia/Tokyo',
    on: ['05-13', null],
    at: ['2:00 pm', '10:00 pm'],
    told: ['6 AM-2 PM'],
  },
  {
    name: 'a project on a phone farther west',
    zone: 'Pacific/Honolulu',
    on: ['05-13', '05-14'],
    at: ['2:00 am', '5:00 pm'],
    told: ['ALL', '12 AM-2 PM'],
  },
])('each day shows the hours of $name', async ({zone = 'America/Los_Angeles', on, at, told}) => {
  // Must come before the dates are made, because local hours and midnights depend on the phone's
  // zone.
  vi.stubEnv('TZ', zone);
  // `day &&` keeps a null, which stands for a project without an end date.
  const [event_date, event_end_date] = on.map(day => day && `2030-${day}`);
  const [event_time_start, event_time_end] = at;
  const project = {_id: 'hire', event_name: 'Hire', event_timezone: 'PDT'};
  const hire = {...project, event_date, event_end_date, event_time_start, event_time_end};
  // The same project is returned for whichever day is requested, so differences between the days
  // come from the code under test.
  vi.spyOn(UserService, 'getQNEventsForDate').mockResolvedValue({booked_events: [hire]});
  const shown = [];
  // Requests each day on its own. `setDate` moves by calendar days, so it also lands on midnight
  // after a day of 23 or 25 hours.
  for (let days = 0; days < told.length; days++) {
    const day = parseDate(event_date) as Date;
    day.setDate(day.getDate() + days);
    const {eventsList} = await fetchDayPlan({from: day, to: day, excludedEventId: 'none'}, false);
    const hours = ({startDate, endDate}: {startDate: Date; endDate: Date}) =>
      [startDate, endDate].map(date => formatWithPattern(date, 'h A')).join('-');
    // Adds every entry found, so a missing or doubled entry makes the result differ from `told`.
    shown.push(...eventsList.map(entry => (entry.allDay ? 'ALL' : hours(entry))));
  }
  expect(shown).toEqual(told);
});

/*
 * Sets the clock to several days and compares the saved calendar entry and the returned words with
 * the expected working day.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {calendarOfDevice} from '@/platform/calendar/index.node';
import {remindOfDesktop} from './remindOfDesktop';

beforeEach(() => {
  // Only `Date` is faked, so real timers go on working for the awaited calls.
  vi.useFakeTimers({toFake: ['Date']});
  calendarOfDevice.permission = 'undetermined';
});
afterEach(() => void vi.useRealTimers());

// June 30 is a Sunday: one day is added, and day 31 of June rolls over to July 1.
test.each([
  {today: '2030-05-02', day: '2030-05-03', inWords: 'tomorrow,'}, // a Thursday
  {today: '2030-05-03', day: '2030-05-06', inWords: 'next Monday,'},
  {today: '2030-05-04', day: '2030-05-06', inWords: 'next Monday,'},
  {today: '2030-06-30', day: '2030-07-01', inWords: 'tomorrow,'},
])('a reminder that is created on $today is for $day', async ({today, day, inWords}) => {
  // Without a zone this is local time, like the expected times below. Ten minutes before midnight
  // the day must still be today's.
  vi.setSystemTime(new Date(`${today}T23:50`));
  expect(await remindOfDesktop()).toBe(inWords);
  expect(calendarOfDevice.saved.at(-1)).toMatchObject({
    title: 'Check out Quillnest on desktop',
    startDate: new Date(`${day}T10:00`),
    endDate: new Date(`${day}T10:30`),
  });
});

test('without access to the calendar, no reminder is created', async () => {
  calendarOfDevice.permission = 'denied';
  // Entries of earlier tests stay in the list, so its length is compared instead of expecting it
  // to be empty.
  const before = calendarOfDevice.saved.length;
  await expect(remindOfDesktop()).rejects.toThrow('can’t access');
  expect(calendarOfDevice.saved).toHaveLength(before);
});

/*
 * Checks how dates are read, calculated and printed, with the main group run once in each of three
 * time zones. The tables hold only texts and numbers, because vitest builds them before
 * `beforeAll` sets the zone; dates in local time are created inside the tests. Tests that depend
 * on the current time freeze the clock first, and a hook restores it after each test of the group.
 * The last two tests stand outside the group and use the zone of the process.
 */
import {afterAll, afterEach, beforeAll, describe, expect, test, vi} from 'vitest';
import {CommonUtils} from '../CommonUtils';
import {DateFormats} from '../DateFormats';
import {DateUtil} from '../DateUtil';
import {SmartFilesUtil} from '../SmartFilesUtil';
import {parseDate} from './parseDate';

/**
 * The month counts from 0, as in `Date`. Only `Date` is faked, so timers and promises go on as
 * usual.
 */
const atLocalTime = (...parts: [number, number, number, number?, number?, number?]) => {
  vi.useFakeTimers({now: new Date(...parts), toFake: ['Date']});
};
const print = (date?: Date) => date && DateUtil.formatDate(date, 'MMM D, YYYY hh:mm');

// One zone is behind UTC and one is ahead by five and a half hours, so a mix-up of the local day
// and the UTC day shows in at least one of them.
describe.each(['UTC', 'America/Los_Angeles', 'Asia/Kolkata'])('in the time zone %s', zone => {
  const before = process.env.TZ;
  beforeAll(() => {
    process.env.TZ = zone;
  });
  afterAll(() => {
    process.env.TZ = before;
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  // A text with a zone names its day in UTC, whatever the device's zone: 23:30 at -05:00 is 04:30
  // UTC on the next day, hence January 6. Impossible days and unreadable texts give undefined, not
  // a shifted date.
  test.each([
    ['2024-01-05', 'Jan 5, 2024'],
    ['2024-1-5', 'Jan 5, 2024'],
    ['2024-01-05T23:30:00', 'Jan 5, 2024'],
    ['2024-01-05T23:30:00.000Z', 'Jan 5, 2024'],
    ['2024-01-05T23:30:00-05:00', 'Jan 6, 2024'],
    ['1/5/2024', 'Jan 5, 2024'],
    ['01/05/2024, 11:30 PM', 'Jan 5, 2024'],
    ['Jan 05, 2024', 'Jan 5, 2024'],
    ['Fri, 05 Jan 2024 23:30:00 GMT', 'Jan 5, 2024'],
    ['2024-02-31', undefined],
    ['soon', undefined],
    ['', undefined],
  ])('"%s" names the day %s', (text, day) => {
    expect(DateUtil.formatDate(text, 'MMM D, YYYY')).toBe(day);
  });

  // The names on the left are keys, not literal patterns: "MM" prints "Jan" in one and "1" in
  // another. An unknown name falls back to the month, day and year.
  test.each([
    ['DDD, MM D, YYYY', 'Fri, Jan 5, 2024'],
    ['DDD, MM D, YYYY, hh:mm', 'Fri, Jan 5, 2024, 3:05PM'],
    ['MM D, YYYY hh:mm', 'Jan 5, 2024 at 3:05PM'],
    ['MMMM D, YYYY hh:mm', 'January 5, 2024 at 3:05PM'],
    ['D, MM, YYYY, hh:mm', '5, Jan, 2024, 3:05PM'],
    ['MM/dd/yy', '1/5/24'],
    ['MM D', 'Jan 5'],
    ['MMM Dd', 'January 5th'],
    ['YYYY-MM-dd', '2024-1-5'],
    ['hh:mm', '3:05PM'],
    ['MMM D, hh:mm', 'Jan 5, 3:05PM'],
    ['DD MM, YYYY', '5th of Jan, 2024'],
    ['MMMM D "at" hh:mm', 'January 5th at 3:05pm'],
    ['MM D YYYY', '5 January 2024'],
    ['MMM DD, YYYY | hh:mm', 'Jan 5, 2024 | 3:05PM'],
    ['anything else', 'January 5 2024'],
  ])('prints "%s" as %s', (format, text) => {
    expect(DateUtil.formatDate(new Date(2024, 0, 5, 15, 5), format)).toBe(text);
    // A text without a zone is local time, so it must print the same as the `Date` above.
    expect(DateUtil.formatDate('2024-01-05T15:05:00', format)).toBe(text);
  });

  // Hours 0 and 12 both print as 12 on the 12-hour clock. With 24 hours, the suffix disappears and
  // the hour gets no leading zero.
  test.each([
    [[0, 15], '12:15AM', '0:15'],
    [[12, 0], '12:00PM', '12:00'],
    [[15, 5], '3:05PM', '15:05'],
  ])('prints the time %s as %s, with 24 hours as %s', ([hour, minute], text, text24) => {
    const time = new Date(2024, 0, 5, hour, minute);
    expect(DateUtil.formatDate(time, 'hh:mm')).toBe(text);
    expect(DateUtil.formatDate(time, 'hh:mm', true)).toBe(text24);
  });

  // A clock exactly on a slot moves on to the next: 10:00 gives 10:30. At 23:45 the next slot is
  // minute 1440, which is midnight of the following day; with a chosen day it is capped at 1410,
  // or 23:30. The first case picks the 31st while the clock is in February, a month without that
  // day.
  test.each([
    {clock: [2025, 1, 10, 10, 0], day: [2025, 2, 31], start: 'Mar 31, 2025 at 10:30AM'},
    {clock: [2025, 3, 15, 10, 30], day: [2025, 4, 31], start: 'May 31, 2025 at 11:00AM'},
    {clock: [2025, 3, 15, 23, 45], day: [2025, 4, 31], start: 'May 31, 2025 at 11:30PM'},
    {clock: [2025, 3, 15, 23, 45], day: undefined, start: 'Apr 16, 2025 at 12:00AM'},
  ] as {
    clock: [number, number, number, number, number];
    day?: [number, number, number];
    start: string;
  }[])('at $clock a new meeting on $day begins $start', ({clock, day, start}) => {
    atLocalTime(...clock);
    const {now, nowPlus} = DateUtil.getNowTimeAndPlus30(day && new Date(...day));
    expect(print(now)).toBe(start);
    // The end stays 30 minutes after the start even when it falls on the next day. The difference
    // is a text with one decimal.
    expect(DateUtil.secondsDifference(nowPlus, now)).toBe('1800.0');
  });

  // In Los Angeles, 24 hours before this time is 23:30 on March 9, so subtracting a fixed number
  // of hours would miss yesterday.
  test('the activity feed shows today and yesterday, also after the clocks have changed', () => {
    atLocalTime(2024, 2, 11, 0, 30); // the day before had only 23 hours in Los Angeles
    const headings = [12, 11, 10, 9].map(day => CommonUtils.getDaysFrom(new Date(2024, 2, day)));
    expect(headings).toEqual(['MAR 12, 2024', 'TODAY', 'YESTERDAY', 'MAR 9, 2024']);
  });

  // Two weeks from March 5 is March 19, also where the clocks change in between. With "never", the
  // start itself is printed.
  test('a file expires a number of weeks after its start', () => {
    expect(CommonUtils.getExpirationString('two_weeks', '2024-03-05')).toBe('March 19, 2024');
    expect(CommonUtils.getExpirationString('never', new Date(2024, 2, 5))).toBe('March 5, 2024');
  });

  // A date that can't be read is looked up in the "event date:" line of the second argument, whose
  // leading space is kept; without such a line the result is "TBD". `formatDate3` turns the output
  // of `formatDate2` back into a day, and rejects a weekday that doesn't fit: March 5, 2024 was a
  // Tuesday.
  test('reads and formats the date of a project as a day', () => {
    expect(DateFormats.formatDate('2024-03-05')).toBe('MAR 5, 2024');
    expect(DateFormats.formatDate(new Date(2024, 2, 5))).toBe('MAR 5, 2024');
    expect(DateFormats.formatDate('5 March', 'event date: early March\nbudget: 100')).toBe(' early March');
    expect(DateFormats.formatDate('2024-3-5', 'no line')).toBe('TBD');
    expect(DateFormats.formatDate2('2024-03-05')).toBe('Tue, Mar 5, 2024');
    expect(DateFormats.formatDate2('03/05/2024')).toBe('TBD');
    expect(DateFormats.formatDate3('Tue, Mar 5, 2024')).toBe('2024-03-05');
    expect(DateFormats.formatDate3('Mon, Mar 5, 2024')).toBe('TBD');
    expect(DateFormats.formatDate3('Mar 5, 2024')).toBe('TBD');
  });

  // The second argument is the hour to use if the text has no readable time, so "noon" gives 8:00.
  test.each([
    ['12:30 pm', '12:30'],
    ['12:15 AM', '0:15'],
    ['9:05', '9:05'],
    ['noon', '8:00'],
  ])('the time text "%s" means %s', (text, time) => {
    expect(DateUtil.formatDate(DateFormats.timeStringToDateObject(text, 8), 'hh:mm', true)).toBe(time);
  });

  test.each([
    [{date: '2024-01-05', paymentContent: {date_calc_type: 'fixed'}}, '5 January 2024'],
    [{date: '2024-01-05', paymentContent: {date_calc_type: 'milestone'}}, 'Milestone'],
    [{paymentContent: {date_calc_type: 'date_sent'}}, '1 February 2024'],
    [{paymentContent: {date_calc_type: 'midway'}}, 'Midway (TBD)'],
    [{paymentVariable: {is_tbd: true}, isRecurring: true, isTemplate: true}, 'TBD'],
    [
      {
        date: '2024-01-05',
        paymentVariable: {is_tbd: true},
        paymentContent: {
          date_calc_type: 'smart_date',
          smart_date_period: 1,
          smart_date_period_type: 'week',
          smart_date_period_relation: 'after_sent',
        },
      },
      '1 week after invoice (TBD)',
    ],
    [{}, undefined],
  ])('a payment of %j is due %s', (payment, text) => {
    // One minute before midnight in Los Angeles it is already February 2 in UTC, so "date_sent"
    // must use the local day.
    atLocalTime(2024, 1, 1, 23, 59);
    expect(SmartFilesUtil.getPaymentDateDisplayValue(payment)).toBe(text);
  });
});

// `new Date(null)` would be the start of 1970, so a missing value has to be caught before the
// conversion.
test('returns no date if the server has none', () => {
  expect([undefined, null].map(missing => parseDate(missing))).toEqual([undefined, undefined]);
});

// A future date counts as age 0, which takes the plural. Months have 30 days and years 365, so 364
// days are 12 months and not yet a year.
test.each([
  [-5, '0 seconds'],
  [1, '1 second'],
  [59, '59 seconds'],
  [60, '1 minute'],
  [31 * 86_400, '1 month'],
  [364 * 86_400, '12 months'],
])('%d seconds are "%s"', (seconds, text) => {
  // With a frozen clock no time passes between the two readings, so 59 seconds can't turn into a
  // minute.
  vi.useFakeTimers({now: Date.UTC(2024, 0, 5), toFake: ['Date']});
  expect(DateUtil.timeSince(new Date(Date.now() - seconds * 1000))).toBe(text);
  vi.useRealTimers();
});

/*
 * Pins down which days are requested for a newly opened month and how the times of entries are
 * written. The entries come from `meetingFrom` and `projectEventFrom`, not from literals, so the
 * cases also cover the step from a server record to an entry.
 */
import {expect, test} from 'vitest';
import {meetingFrom} from './entries/CalendarItemEvent';
import {projectEventFrom} from './entries/CalendarProjectEvent';
import {QNCalendarUtils} from './QNCalendarUtils';

test('a newly opened month is loaded together with all months up to the loaded ones', () => {
  const bounds = {minDate: '2024-05-01', maxDate: '2024-06-01'};
  const missing = (day: string, held = {}) => QNCalendarUtils.calculateMinMaxDate(day, held);
  expect(missing('2024-05-17')).toEqual(bounds);
  expect(missing('2024-05-31', bounds)).toBeUndefined();
  // `maxDate` is the first day that is not loaded, so June 1 is missing although it equals the
  // bound.
  expect(missing('2024-06-01', bounds)).toEqual({minDate: '2024-06-01', maxDate: '2024-07-01'});
  // Opening December also loads June to November, and the end moves into the next year.
  expect(missing('2024-12-04', bounds)).toEqual({minDate: '2024-06-01', maxDate: '2025-01-01'});
  // Going back, the range ends where the loaded days begin, so April comes along with March.
  expect(missing('2024-03-09', bounds)).toEqual({minDate: '2024-03-01', maxDate: '2024-05-01'});
});

const meeting = (start: string, end?: string, all_day = false) =>
  meetingFrom({_id: 'm', all_day, date_time_start: start, date_time_end: end});
/**
 * `details` is spread last, so a case can replace the default day.
 */
const project = (details: object) => projectEventFrom({_id: 'p', event_date: '2024-05-03', ...details}, true);

// The meeting from May 3 to May 5 appears three times because the text depends on the day asked
// for: the first day shows the start, the last day the end, and a day in between neither.
test.each([
  {entry: meeting('2024-05-03T09:30', '2024-05-03T10:30'), day: '2024-05-03', text: '09:30AM - 10:30AM'},
  {entry: meeting('2024-05-03T09:30'), day: '2024-05-03', text: '09:30AM'},
  {entry: meeting('2024-05-03', '2024-05-03', true), day: '2024-05-03', text: 'All day'},
  {entry: meeting('2024-05-03', '2024-05-04', true), day: '2024-05-04', text: '(Day 2/2)'},
  {entry: meeting('2024-05-03T09:30', '2024-05-05T17:00'), day: '2024-05-03', text: '(Day 1/3) from 09:30AM'},
  {entry: meeting('2024-05-03T09:30', '2024-05-05T17:00'), day: '2024-05-04', text: '(Day 2/3)'},
  {entry: meeting('2024-05-03T09:30', '2024-05-05T17:00'), day: '2024-05-05', text: '(Day 3/3) until 05:00PM'},
  {entry: project({}), day: '2024-05-03', text: 'All day'},
])('on $day an entry shows "$text"', ({entry, day, text}) => {
  expect(QNCalendarUtils.getEventTimeDateDuration(entry, day)).toBe(text);
});

test("a project's time is read in the project's time zone", () => {
  const at = (event_timezone?: string) => project({event_time_start: '7:30 pm', event_timezone}).start?.toISOString();
  // 7:30 pm PDT is seven hours behind UTC and so falls on the next day. "NST" adds 2:30 hours and
  // not 3:30, because summer time applies in May. Without a zone no offset is added.
  expect([at('PDT'), at('NST'), at()]).toEqual([
    '2024-05-04T02:30:00.000Z',
    '2024-05-03T22:00:00.000Z',
    '2024-05-03T19:30:00.000Z',
  ]);
});

test.each([
  {entry: meeting('2024-05-01T09:30', '2024-05-01T10:30'), text: 'Wednesday May 1, 2024\n09:30am - 10:30am'},
  {
    entry: meeting('2024-05-01T09:30', '2024-05-03T17:00'),
    text: 'Wednesday May 1, 2024 09:30am -\nFriday May 3, 2024 05:00pm',
  },
  {
    entry: meeting('2024-05-01', '2024-05-03', true),
    text: 'Wednesday May 1, 2024 -\nFriday May 3, 2024\nAll day',
  },
])('the screen of a meeting shows its time as $text', ({entry, text}) => {
  expect(QNCalendarUtils.getDateRangeToDisplayInMeeting(entry)).toBe(text);
});

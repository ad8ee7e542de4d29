/*
 * Checks the arithmetic on meeting times: moving the start keeps a meeting's length, a meeting
 * read from the server is sent back with the same times, and the end check tells timed and all-day
 * meetings apart. Dates are built from texts without an offset, which JavaScript reads as local
 * time, and are compared as local text again. The same expectations therefore hold in whichever
 * zone is set.
 */
import {expect, test} from 'vitest';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {meetingFrom} from './entries/CalendarItemEvent';
import {
  endsAfterStart,
  type MeetingTimes,
  timesOf,
  timesToSend,
  withEndDay,
  withStartDay,
  withStartTime,
} from './meetingTimes';

const times = (start: string, end: string): MeetingTimes => ({
  start: new Date(start),
  end: new Date(end),
  allDay: false,
});
const shown = ({start, end}: MeetingTimes) => [start, end].map(date => formatWithPattern(date, 'YYYY-MM-DD HH:mm'));
const {TZ} = process.env;

test.each([
  {
    name: 'to a day after the change to summer time',
    from: ['2027-03-12T10:00', '2027-03-15T12:00'],
    // Los Angeles changes its clocks on 14 March 2027, so this meeting lasts 73 hours there.
    // Adding 73 hours to the new start would end it at 11:00; moving the end by three calendar
    // days keeps 12:00.
    change: (held: MeetingTimes) => withStartDay(held, new Date(2027, 2, 15)),
    to: ['2027-03-15 10:00', '2027-03-18 12:00'],
  },
  {
    name: 'to a time close to midnight',
    from: ['2027-05-12T22:00', '2027-05-12T22:30'],
    // Only the hours and minutes of the given time count, not its day in 2020. The start moves by
    // 105 minutes, and so does the end, past midnight.
    change: (held: MeetingTimes) => withStartTime(held, new Date(2020, 0, 1, 23, 45)),
    to: ['2027-05-12 23:45', '2027-05-13 00:15'],
  },
  {
    name: 'to an earlier time',
    from: ['2027-05-12T00:15', '2027-05-12T02:15'],
    change: (held: MeetingTimes) => withStartTime(held, new Date(2020, 0, 1)),
    to: ['2027-05-12 00:00', '2027-05-12 02:00'],
  },
])('a meeting keeps its length when it is moved $name', ({from: [start, end], change, to}) => {
  // `change` is a function and `times` is called inside the loop, so that their dates are built
  // after the zone has been set.
  for (const zone of ['America/Los_Angeles', 'Europe/Berlin', 'Asia/Kolkata']) {
    process.env.TZ = zone;
    expect(shown(change(times(start, end))), zone).toEqual(to);
  }
  process.env.TZ = TZ;
});

test('a meeting opens with its own times, and is sent with the same ones', () => {
  const held = meetingFrom({
    _id: 'm',
    date_time_start: new Date('2027-05-12T10:00').toISOString(),
    date_time_end: new Date('2027-05-12T12:00').toISOString(),
  });
  expect(shown(timesOf(held))).toEqual(['2027-05-12 10:00', '2027-05-12 12:00']);
  const sent = timesToSend(timesOf(held));
  expect(sent).toMatchObject({dateStart: '2027-05-12', dateEnd: '2027-05-12'});
  // The sent text includes the offset, so parsing it gives the same instant in any zone.
  expect(Date.parse(sent.dateTimeEnd)).toBe(held.end?.getTime());

  const days = timesOf(meetingFrom({_id: 'd', all_day: true, date_start: '2027-05-12', date_end: '2027-05-14'}));
  expect(timesToSend(days)).toMatchObject({allDay: true, dateStart: '2027-05-12', dateEnd: '2027-05-14'});
});

test('a meeting cannot end before it starts', () => {
  const short = times('2027-05-12T10:00', '2027-05-12T10:30');
  const early = withEndDay(short, new Date('2027-05-11T00:00'));
  // `early` ends on 11 May at 10:30, a day before its start, so it fails both as a timed and as an
  // all-day meeting. A timed meeting of zero length fails too.
  expect([short, early, {...early, allDay: true}, {...short, end: short.start}].map(endsAfterStart)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  // All-day meetings compare day keys, so one that starts and ends on the same day is valid.
  expect(endsAfterStart({...short, end: short.start, allDay: true})).toBe(true);
});

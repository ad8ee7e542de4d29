/*
 * Tests how the meeting form's drafts and its list of changes work together. `entriesOf` gives the
 * first values, `draftName` the name under which `formDrafts` keeps the typed ones, and
 * `changesOf` the fields that would be sent.
 */
import {expect, test} from 'vitest';
import {meetingFrom} from '@/controllers/Calendar/entries/CalendarItemEvent';
import {timesToSend} from '@/controllers/Calendar/meetingTimes';
import {formDrafts} from '@/core/formDrafts';
import {changesOf, draftName, entriesOf, type MeetingToEdit} from './meetingEntries';

const meetingAt = (day: string, all_day = false): MeetingToEdit => ({
  meeting: meetingFrom({
    _id: 'tasting',
    title: 'Tasting',
    all_day,
    date_start: day,
    date_end: day,
    date_time_start: `${day}T10:00:00Z`,
    date_time_end: `${day}T11:00:00Z`,
  }),
});

/** Types a title into the form `first`, and opens the form `next` after a restart of the app. */
function typeAndReopen(first: MeetingToEdit, next: MeetingToEdit) {
  const before = entriesOf(first);
  formDrafts.keepEntries(draftName(first, before), before, {...before, title: 'Cake tasting'});
  // `next` gets its own first values and its own draft name. The typed title can come back only if
  // this name equals the one it was kept under.
  const start = entriesOf(next);
  return {start, entries: formDrafts.entriesOf(draftName(next, start), start)};
}

test.each([
  ['a new meeting', {date: new Date(2027, 4, 12)}, {date: new Date(2027, 4, 20)}],
  ['a meeting that was moved since', meetingAt('2027-05-12'), meetingAt('2027-05-20')],
  ['an all-day meeting that was moved since', meetingAt('2027-05-12', true), meetingAt('2027-05-20', true)],
])('%s opens with its own date, and without the draft for another date', (_what, first, next) => {
  // This shows that a draft is restored at all. Without it, the check below would also pass if
  // drafts were never kept.
  expect(typeAndReopen(first, first).entries.title).toBe('Cake tasting');
  const {start, entries} = typeAndReopen(first, next);
  expect(entries).toEqual(start);
});

test.each([false, true])('if the draft only changed the title, only the title is sent; all-day meeting: %s', allDay => {
  const found = meetingAt('2027-05-12', allDay);
  const {start, entries} = typeAndReopen(found, found);
  // For an all-day meeting, the start moves to 23:00 on the same day, 12 May. Only the day counts
  // there, so this must not appear among the changes.
  const later = {...entries, times: {...entries.times, ...(allDay && {start: new Date(2027, 4, 12, 23)})}};
  expect(changesOf(later, [start])).toEqual({title: 'Cake tasting'});
});

test('a member who changes the times back after a lost response sends them again', () => {
  // The request with the times of 20 May may have been saved, although its response was lost. The
  // form is back at 12 May, which equals `start` but differs from the second entry of the list, so
  // the times must be sent.
  const start = entriesOf(meetingAt('2027-05-12'));
  const {times} = entriesOf(meetingAt('2027-05-20'));
  expect(changesOf({...start, description: 'Bring forks'}, [start, {...start, times}])).toEqual({
    description: 'Bring forks',
    ...timesToSend(start.times),
  });
});

/*
 * Checks how the calendar store spreads entries over days, orders them, and decides whether the
 * calendar can be shown. `openStore` prepares the requested span that limits long entries, and the
 * tests then merge or remove entries and read `entriesByDay`.
 */
import {expect, test} from 'vitest';
import {meetingFrom} from '@/controllers/Calendar/entries/CalendarItemEvent';
import {CalendarStore} from './CalendarStore';

const meeting = (id: string, from: string, to: string, allDay = false) =>
  meetingFrom({_id: id, title: id, all_day: allDay, date_time_start: from, date_time_end: to});

/** Returns a store for which May and June 2027 were requested. */
function openStore() {
  // June is requested before May, so the span also has to grow backwards. It ends up from
  // 2027-05-01 up to, but not including, 2027-07-01.
  const store = new CalendarStore();
  store.askFor({minDate: '2027-06-01', maxDate: '2027-07-01'});
  store.askFor({minDate: '2027-05-01', maxDate: '2027-06-01'});
  return store;
}

test('an entry is shown on each of its days, and no longer there when it was moved or deleted', () => {
  const store = openStore();
  // Days without entries have no key in `entriesByDay`, hence the fallback to an empty list.
  const idsOn = (...days: string[]) => days.map(day => (store.entriesByDay[day] ?? []).map(({id}) => id));

  store.mergeEvents([meeting('trip', '2027-05-31T20:00:00', '2027-06-02T09:00:00'), meeting('lost', '', '')]);
  expect(idsOn('2027-05-30', '2027-05-31', '2027-06-01', '2027-06-02', '2027-06-03')).toEqual([
    [],
    ['trip'],
    ['trip'],
    ['trip'],
    [],
  ]);

  // The same id replaces the earlier entry, so the trip must disappear from its old days.
  store.mergeEvents([meeting('trip', '2027-06-03T20:00:00', '2027-06-03T21:00:00')]);
  expect(idsOn('2027-06-02', '2027-06-03')).toEqual([[], ['trip']]);
  store.removeEvent('trip');
  expect(idsOn('2027-06-03')).toEqual([[]]);
});

test('a day shows entries without a time first, and then the others by time', () => {
  const store = openStore();
  const at = (time: string) => `2027-05-12T${time}:00`;
  // The holiday starts at 12:00, between the other two, so it comes first only because it lasts
  // all day.
  store.mergeEvents([
    meeting('late', at('18:00'), at('19:00')),
    meeting('early', at('08:00'), at('09:00')),
    meeting('holiday', at('12:00'), at('12:00'), true),
  ]);
  expect(store.entriesByDay['2027-05-12'].map(({id}) => id)).toEqual(['holiday', 'early', 'late']);
});

test('an entry without an end is shown on all days of the requested months, and on no later days', () => {
  const store = openStore();
  store.mergeEvents([meeting('for ever', '2020-01-01T08:00:00', '9999-12-31T09:00:00')]);
  // The start day in 2020 is kept although it lies outside the span. The other 61 days are the 31
  // of May and the 30 of June.
  const [first, ...days] = Object.keys(store.entriesByDay).sort();
  expect([first, days.length, days[0], days[60]]).toEqual(['2020-01-01', 61, '2027-05-01', '2027-06-30']);
});

test('the calendar is shown when both calendar sources have responded, and has to wait for them again after a logout', () => {
  const store = new CalendarStore();
  // A source that isn't supported counts as a response too.
  store.dontSupportCalendarIntegration();
  expect(store.shouldShowCalendar).toBe(false);
  store.setMemberIntegrationSupported();
  expect(store.shouldShowCalendar).toBe(true);
  store.dispose();
  expect(store.shouldShowCalendar).toBe(false);
});

test('switching a calendar that does not exist throws an error', () => {
  const store = new CalendarStore();
  expect(() => store.updateProviderCalendarVisibility('g1', true)).toThrow();
  expect(store.isGoogleProviderVisible('g1')).toBe(false);
});

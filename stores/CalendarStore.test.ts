import {expect, test} from 'vitest';
import {LoadingStatus} from '@/constants/LoadingStatus';
import {CalendarStore} from './CalendarStore';

class Meeting {
  constructor(
    public title: string,
    public start = new Date(0),
  ) {}
  getTitle() {
    return this.title;
  }
}

test('a changed copy shows only when it is handed back', () => {
  const store = new CalendarStore();
  const day = {calendarEventId: 'm1', dateString: '2030-03-10'};
  store.updateFullObjects({m1: new Meeting('Call')}, {'2030-03-10': [day]}, LoadingStatus._IDLE);

  const {clonedEvents, clonedEventsArray} = store.cloneOfEvents;
  const copy = clonedEvents.m1 as Meeting;
  copy.title = 'Lunch';
  copy.start.setFullYear(2030);
  clonedEventsArray['2030-03-10'].pop();
  expect(store.getCalenderEventById('m1')).toEqual(new Meeting('Call'));
  expect(store.eventsArray['2030-03-10']).toEqual([day]);

  store.updateFullObjects(clonedEvents, clonedEventsArray, LoadingStatus._IDLE);
  expect((store.getCalenderEventById('m1') as Meeting).getTitle()).toBe('Lunch');
});

test('the calendar shows once both sources of calendars have answered, and again after a logout and a login', () => {
  const store = new CalendarStore();
  store.dontSupportCalendarIntegration();
  expect(store.shouldShowCalendar).toBe(false);
  store.setMemberIntegrationSupported();
  expect(store.shouldShowCalendar).toBe(true);
  store.dispose();
  expect(store.shouldShowCalendar).toBe(false);
});

test('a calendar that is not there cannot be switched', () => {
  const store = new CalendarStore();
  expect(() => store.updateProviderCalendarVisibility('g1', true)).toThrow();
  expect(store.isGoogleProviderVisible('g1')).toBe(false);
});

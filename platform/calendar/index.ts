/*
 * Connects the app to the device's calendars through expo-calendar. Permission statuses and events
 * are translated into the app's own types, and found events pass through `eventsBetween`, which
 * corrects all-day dates and trims the period.
 */
import * as Native from 'expo-calendar';
import type {Calendar, Event} from 'expo-calendar/legacy';
import {eventsBetween} from './eventsBetween';
import type {CalendarPermission, DeviceCalendar} from './types';

const known = ({status}: {status: string}): CalendarPermission => {
  if (status === 'granted') return 'authorized';
  // Any status other than granted or denied counts as undetermined, so "restricted" never comes
  // from here.
  return status === 'denied' ? 'denied' : 'undetermined';
};

// TypeScript reads the package's types for browsers, in which calendars and events have no fields.
type DeviceCalendars = (Native.ExpoCalendar & Calendar)[];

const calendars = async () => (await Native.getCalendars(Native.EntityTypes.EVENT)) as DeviceCalendars;

export const deviceCalendar: DeviceCalendar = {
  permission: async () => known(await Native.getCalendarPermissions()),
  requestPermission: async () => known(await Native.requestCalendarPermissions()),

  async events(from, to) {
    const all = await calendars();
    // Without calendars there is nothing to search, so the native search is skipped.
    if (!all.length) return [];
    const events = (await Native.listEvents(all, from, to)) as unknown as Event[];
    const found = events.map(({title, startDate, endDate, allDay, location, notes}) => ({
      title,
      startDate: new Date(startDate),
      endDate: new Date(endDate),
      allDay,
      location: location ?? undefined,
      notes,
    }));
    return eventsBetween(from, to, found);
  },

  async save(event) {
    const writable = (await calendars()).filter(calendar => calendar.allowsModifications);
    // A primary calendar that is read-only has already been filtered out; the first writable one
    // then takes the event.
    const target = writable.find(calendar => calendar.isPrimary) ?? writable[0];
    if (!target) throw new Error('The device has no calendar that can be written to');
    await target.createEvent(event);
  },
};

/*
 * Stands in for the device's calendar with sample events and an adjustable permission. Saved
 * events are collected in `calendarOfDevice` and don't appear in `events`.
 */
import {demoEvents} from './demoEvents';
import type {CalendarPermission, DeviceCalendar, DeviceEvent} from './types';

export const calendarOfDevice = {
  permission: 'undetermined' as CalendarPermission,
  answer: 'authorized' as CalendarPermission,
  saved: [] as DeviceEvent[],
};

export const deviceCalendar: DeviceCalendar = {
  permission: async () => calendarOfDevice.permission,
  async requestPermission() {
    // Only an undetermined permission takes the prepared answer; an earlier decision stands.
    if (calendarOfDevice.permission === 'undetermined') calendarOfDevice.permission = calendarOfDevice.answer;
    return calendarOfDevice.permission;
  },
  events: async (from, to) => demoEvents(from, to),
  save: async event => void calendarOfDevice.saved.push(event),
};

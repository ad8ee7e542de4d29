/*
 * Keeps saved events in the page's memory, so a reload loses them, and takes the permission from
 * the shared permissions module.
 */
import {permissionFor, requestPermissionFor} from '../permissions/granted';
import type {Permission} from '../permissions/types';
import type {DeviceCalendar, DeviceEvent} from './types';

const known = (permission: Permission) => (permission === 'granted' ? 'authorized' : permission);

const saved: DeviceEvent[] = [];

export const deviceCalendar: DeviceCalendar = {
  permission: async () => known(permissionFor('calendar')),
  requestPermission: async () => known(await requestPermissionFor('calendar')),
  // Both bounds are exclusive: an event ending exactly at `from` is left out.
  events: async (from, to) => saved.filter(event => event.endDate > from && event.startDate < to),
  save: async event => void saved.push(event),
};

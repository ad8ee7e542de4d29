import type {DeviceEvent} from './types';

/** Android stores all-day events from midnight to midnight in UTC. */
const localDay = (date: Date) => new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());

const inLocalTime = (event: DeviceEvent) =>
  event.allDay ? {...event, startDate: localDay(event.startDate), endDate: localDay(event.endDate)} : event;

/** Android's search for a period also returns events next to it. */
export const eventsBetween = (from: Date, to: Date, found: DeviceEvent[]) =>
  found.map(inLocalTime).filter(({startDate, endDate}) => startDate < to && (endDate > from || startDate >= from));

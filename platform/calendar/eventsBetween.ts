import type {DeviceEvent} from './types';

/** Android keeps whole days from midnight to midnight in UTC. */
const localDay = (date: Date) => new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());

const inLocalTime = (event: DeviceEvent) =>
  event.allDay ? {...event, startDate: localDay(event.startDate), endDate: localDay(event.endDate)} : event;

/** What stands in a span of the member's own time, of the events that Android finds around it. */
export const eventsBetween = (from: Date, to: Date, found: DeviceEvent[]) =>
  found.map(inLocalTime).filter(({startDate, endDate}) => startDate < to && (endDate > from || startDate >= from));

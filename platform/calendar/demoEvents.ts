/*
 * Repeats a fixed week of sample events over the requested period, in local time. It walks the
 * calendar days, builds the events for each weekday and finally drops those outside the period.
 */
import type {DeviceEvent} from './types';

/** Weekday, title, start hour and number of hours. Without hours it is an all-day event. */
const WEEK: [day: number, title: string, from?: number, hours?: number][] = [
  [1, 'School run', 8, 1],
  [2, 'Dentist', 10, 1],
  [4, 'Pilates', 18, 1],
  [6, 'Farmers market', 9, 2],
  [6, "Nina's birthday"],
];

function eventOn(day: Date, title: string, from?: number, hours = 0): DeviceEvent {
  const at = (hour: number) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour);
  const allDay = from === undefined;
  // Hour 24 rolls over to the next midnight, so an all-day event ends where the next day begins.
  return {title, startDate: at(from ?? 0), endDate: at(allDay ? 24 : from + hours), allDay};
}

export function demoEvents(from: Date, to: Date): DeviceEvent[] {
  const events: DeviceEvent[] = [];
  // Starting at midnight keeps events that began before `from` but are still running.
  const day = new Date(from.getFullYear(), from.getMonth(), from.getDate());
  for (; day < to; day.setDate(day.getDate() + 1)) {
    const today = WEEK.filter(([weekday]) => weekday === day.getDay());
    events.push(...today.map(([, title, start, hours]) => eventOn(day, title, start, hours)));
  }
  return events.filter(event => event.endDate > from && event.startDate < to);
}

import {dateOfDay, dayKey, daysApart} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {getNowTimeAndPlus30} from '@/core/date/getNowTimeAndPlus30';
import type {CalendarItemEvent} from './entries/CalendarItemEvent';

const HALF_HOUR = 30 * 60_000;

/** When a meeting takes place. Of one for whole days only the days count. */
export interface MeetingTimes {
  start: Date;
  end: Date;
  allDay: boolean;
}

const keyOf = (date: Date) => dayKey(date) ?? '';

/** A day at the time of another moment. */
const at = (day: Date, time: Date) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), time.getHours(), time.getMinutes());

const daysLater = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, date.getHours(), date.getMinutes());

const halfHourFrom = (start: Date) => new Date(start.getTime() + HALF_HOUR);

/** The next half hour on a day, today without one. */
export function timesOfNewMeeting(day?: Date): MeetingTimes {
  const {now, nowPlus} = getNowTimeAndPlus30(day);
  return {start: now, end: nowPlus, allDay: false};
}

export function timesOf({date, endDate, isTimeLess, start, end}: CalendarItemEvent): MeetingTimes {
  if (!isTimeLess && start) return {start, end: end ?? halfHourFrom(start), allDay: false};
  const first = date ? dateOfDay(date) : new Date();
  const {now} = getNowTimeAndPlus30(first);
  return {start: now, end: endDate ? at(dateOfDay(endDate), now) : now, allDay: true};
}

/** The meeting moves: it keeps its length. */
export function withStartDay(times: MeetingTimes, day: Date): MeetingTimes {
  const start = at(day, times.start);
  return {...times, start, end: daysLater(times.end, daysApart(keyOf(times.start), keyOf(start)))};
}

export function withStartTime(times: MeetingTimes, time: Date): MeetingTimes {
  const start = at(times.start, time);
  return {...times, start, end: new Date(times.end.getTime() + start.getTime() - times.start.getTime())};
}

export const withEndDay = (times: MeetingTimes, day: Date): MeetingTimes => ({...times, end: at(day, times.end)});
export const withEndTime = (times: MeetingTimes, time: Date): MeetingTimes => ({...times, end: at(times.end, time)});

/** What lasted whole days gets half an hour when its times did not matter until now. */
export function withAllDay(times: MeetingTimes, allDay: boolean): MeetingTimes {
  const needsEnd = !allDay && times.end.getTime() === times.start.getTime();
  return {...times, allDay, end: needsEnd ? halfHourFrom(times.start) : times.end};
}

/** When it is, in words that other times do not have. */
export const nameOfTimes = ({start, end, allDay}: MeetingTimes) =>
  [start, end].map(date => (allDay ? keyOf(date) : date.toISOString())).join(' ');

export const endsAfterStart = ({start, end, allDay}: MeetingTimes) =>
  allDay ? keyOf(end) >= keyOf(start) : end > start;

/** "Wed May 01 2024 09:30:00 GMT+0200" */
const withZone = (date: Date) =>
  `${formatWithPattern(date, 'ddd MMM DD YYYY HH:mm:ss')} GMT${formatWithPattern(date, 'Z').replace(':', '')}`;

/** As the server wants them. */
export const timesToSend = ({start, end, allDay}: MeetingTimes) => ({
  allDay,
  dateStart: keyOf(start),
  dateEnd: keyOf(end),
  dateTimeStart: withZone(start),
  dateTimeEnd: withZone(end),
});

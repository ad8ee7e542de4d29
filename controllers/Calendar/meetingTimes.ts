import {dateOfDay, dayKey, daysApart} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {getNowTimeAndPlus30} from '@/core/date/getNowTimeAndPlus30';
import type {CalendarItemEvent} from './entries/CalendarItemEvent';

const HALF_HOUR = 30 * 60_000;

/** When a meeting takes place. If it's all day, the times of `start` and `end` don't matter. */
export interface MeetingTimes {
  start: Date;
  end: Date;
  allDay: boolean;
}

const keyOf = (date: Date) => dayKey(date) ?? '';

const at = (day: Date, time: Date) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), time.getHours(), time.getMinutes());

const daysLater = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, date.getHours(), date.getMinutes());

const halfHourFrom = (start: Date) => new Date(start.getTime() + HALF_HOUR);

/** Half an hour on `day` (today by default), from the next half hour on. */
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

/** The meeting's length stays the same. */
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

/** An all-day meeting may have the same start and end. It gets half an hour when it's no longer all day. */
export function withAllDay(times: MeetingTimes, allDay: boolean): MeetingTimes {
  const needsEnd = !allDay && times.end.getTime() === times.start.getTime();
  return {...times, allDay, end: needsEnd ? halfHourFrom(times.start) : times.end};
}

/** A text that is the same for equal times only, to compare meetings. */
export const nameOfTimes = ({start, end, allDay}: MeetingTimes) =>
  [start, end].map(date => (allDay ? keyOf(date) : date.toISOString())).join(' ');

export const endsAfterStart = ({start, end, allDay}: MeetingTimes) =>
  allDay ? keyOf(end) >= keyOf(start) : end > start;

/** "Wed May 01 2024 09:30:00 GMT+0200" */
const withZone = (date: Date) =>
  `${formatWithPattern(date, 'ddd MMM DD YYYY HH:mm:ss')} GMT${formatWithPattern(date, 'Z').replace(':', '')}`;

export const timesToSend = ({start, end, allDay}: MeetingTimes) => ({
  allDay,
  dateStart: keyOf(start),
  dateEnd: keyOf(end),
  dateTimeStart: withZone(start),
  dateTimeEnd: withZone(end),
});

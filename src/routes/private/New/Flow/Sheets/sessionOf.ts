import {parseDate} from '@/core/date/parseDate';

interface Scheduler {
  value?: unknown;
}

type Booking = {status?: string; dateTimeStart?: string; sessionName?: string};

/** The session that clients have booked in a file, if they have. */
export function sessionOf(scheduler?: Scheduler, now = Date.now()) {
  const {status, dateTimeStart, sessionName = ''} = (scheduler?.value ?? {}) as Booking;
  if (!scheduler || !status || status === 'default') return undefined;
  const start = dateTimeStart ? parseDate(dateTimeStart) : undefined;
  return {name: sessionName, isToCome: status === 'scheduled' && !!start && start.getTime() > now};
}

import type {Phone} from '../Phone';

const GRANTED = {status: 'granted', granted: true, canAskAgain: true, expires: 'never'};

/** The calendar of the phone's owner. As Android does, it also finds what only touches the span. */
export function calendar({engine, events}: Phone) {
  const allow = async () => engine.own(GRANTED);
  return {
    getCalendarPermissions: allow,
    requestCalendarPermissions: allow,
    getCalendars: async () => engine.own([{id: '1'}]),
    listEvents: async (_calendars: string[], from: string, to: string) =>
      engine.own(events.filter(({startDate, endDate}) => startDate <= to && endDate >= from)),
  };
}

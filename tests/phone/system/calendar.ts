import type {Phone} from '../Phone';

/** The phone's calendar. Like Android's, it also returns events that end or start exactly at the limits of the span. */
export const calendar = ({engine, events}: Phone) => ({
  getCalendars: async () => engine.own([{id: '1'}]),
  listEvents: async (_calendars: string[], from: string, to: string) =>
    engine.own(events.filter(({startDate, endDate}) => startDate <= to && endDate >= from)),
});

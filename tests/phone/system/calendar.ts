import type {Phone} from '../Phone';

/** The calendar of the phone's owner. As Android does, it also finds what only touches the span. */
export const calendar = ({engine, events}: Phone) => ({
  getCalendars: async () => engine.own([{id: '1'}]),
  listEvents: async (_calendars: string[], from: string, to: string) =>
    engine.own(events.filter(({startDate, endDate}) => startDate <= to && endDate >= from)),
});

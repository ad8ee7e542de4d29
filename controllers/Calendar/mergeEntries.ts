import type {CalendarEntry} from './CalendarEntry';

const second = (date: Date) => Math.floor(date.getTime() / 1000);

const keyOf = ({title, startDate, endDate, allDay}: CalendarEntry) =>
  [title, second(startDate), second(endDate), allDay].join('\n');

/** Lists an entry only once if it is in two calendars. All-day entries come first, the others are sorted by start. */
export function mergeEntries(entries: readonly CalendarEntry[]) {
  const distinct = [...new Map(entries.map(entry => [keyOf(entry), entry])).values()];
  return distinct.sort((a, b) => {
    if (a.allDay || b.allDay) return Number(b.allDay) - Number(a.allDay);
    return a.startDate.getTime() - b.startDate.getTime();
  });
}

/** The kinds of entries. Cards name a meeting and an outside event by these words. */
export const CalendarItemType = {
  _ITEM: 'meeting',
  _WORKSPACE: 'booked project',
  _WORKSPACE_TENTATIVE: 'tentative project',
  _PAYMENT: 'payment',
  _GOOGLE: 'google',
} as const;

/** What every entry of the calendar tells. Entries are replaced, never changed. */
export interface BaseCalendarEvent {
  id: string;
  title?: string | null;
  /** The keys of its first and last day. An entry without a day is held, but stands nowhere. */
  date?: string;
  endDate?: string;
  isTimeLess: boolean;
  start?: Date;
  end?: Date;
  location?: string | null;
  /** Of the project that it belongs to. */
  eventId?: string | null;
}

export const isMultiDay = ({date, endDate}: BaseCalendarEvent) => !!endDate && endDate !== date;

/** The cards of meetings and external events show these texts. */
export const CalendarItemType = {
  _ITEM: 'meeting',
  _WORKSPACE: 'booked project',
  _WORKSPACE_TENTATIVE: 'tentative project',
  _PAYMENT: 'payment',
  _GOOGLE: 'google',
} as const;

/** Don't change an entry: replace it by a new one. */
export interface BaseCalendarEvent {
  id: string;
  title?: string | null;
  /** The first and the last day, such as "2030-03-01". An entry without a day is never shown. */
  date?: string;
  endDate?: string;
  isTimeLess: boolean;
  start?: Date;
  end?: Date;
  location?: string | null;
  eventId?: string | null;
}

export const isMultiDay = ({date, endDate}: BaseCalendarEvent) => !!endDate && endDate !== date;

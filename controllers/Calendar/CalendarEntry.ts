import type {CALENDAR_EVENT_TYPE} from '@/constants/AppConstants/CALENDAR_EVENT_TYPE';
import type {ValueOf} from '@/constants/ValueOf';

/** A project, a meeting, or an event from the phone's calendar. */
export interface CalendarEntry {
  title: string;
  startDate: Date;
  endDate: Date;
  allDay: boolean;
  eventRecordType: ValueOf<typeof CALENDAR_EVENT_TYPE>;
}

import type {CALENDAR_EVENT_TYPE} from '@/constants/AppConstants/CALENDAR_EVENT_TYPE';
import type {ValueOf} from '@/constants/ValueOf';

/** Something on a member's calendars: a project, a meeting, or an event of the phone. */
export interface CalendarEntry {
  title: string;
  startDate: Date;
  endDate: Date;
  allDay: boolean;
  eventRecordType: ValueOf<typeof CALENDAR_EVENT_TYPE>;
}

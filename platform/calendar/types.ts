/**
 * The calendar contract that the platform implementations share, so callers handle one event shape
 * and one set of permission states.
 */
export type CalendarPermission = 'authorized' | 'denied' | 'restricted' | 'undetermined';

export interface DeviceEvent {
  title: string;
  startDate: Date;
  endDate: Date;
  allDay: boolean;
  location?: string;
  notes?: string;
}

export interface DeviceCalendar {
  permission(): Promise<CalendarPermission>;
  requestPermission(): Promise<CalendarPermission>;
  events(from: Date, to: Date): Promise<DeviceEvent[]>;
  save(event: DeviceEvent): Promise<void>;
}

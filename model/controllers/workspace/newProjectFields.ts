import {DateFormats} from '@/core/DateFormats';

export interface NewProject {
  eventName?: string;
  eventType?: string;
  /** Dates in the format of the date dialog, "Tue, Mar 5, 2024", or undefined. */
  eventDate?: string;
  eventEndDate?: string;
  eventTimeStart?: string;
  eventTimeEnd?: string;
  /** A code such as "PDT". */
  eventTimezone?: string;
  leadSource?: string | null;
}

/** With the keys of the server. */
export const newProjectFields = (project: NewProject) => ({
  event_date: DateFormats.formatDate3(project.eventDate),
  event_end_date: DateFormats.formatDate3(project.eventEndDate),
  event_name: project.eventName,
  event_time_end: project.eventTimeEnd,
  event_time_start: project.eventTimeStart,
  event_timezone: project.eventTimezone,
  event_type: project.eventType,
  lead_source: project.leadSource,
});

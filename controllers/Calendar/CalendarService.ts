import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';

interface CalendarImport {
  _id: string;
  calendar_id: string;
  calendar_name: string;
  calendar_color: string;
  enabled: boolean;
}

export interface CalendarProviderAnswer {
  calendar_provider?: {calendar_importer: {calendar_imports: CalendarImport[]}};
}

const providerPath = (userId: string) => `users/${pathSegment(userId)}/calendar_provider`;

/** The member's calendars at other services. */
export const CalendarService = {
  getCalendarProvider: async (userId: string) => api.get<CalendarProviderAnswer>(providerPath(userId)),

  updateCalendarProviderVisibility: async (userId: string, calendarId: string, body: {enabled: boolean}) =>
    api.put(`${providerPath(userId)}/calendar_importer/calendar_import/${pathSegment(calendarId)}`, body),
};

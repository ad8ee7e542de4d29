import {HTTPMethods} from '@/constants/HTTPMethods';
import {NetworkController} from '@/core/NetworkController';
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

const providerPath = (userId: string) => `/api/v2/users/${pathSegment(userId)}/calendar_provider`;

/** The member's calendars at other services. */
export const CalendarService = {
  getCalendarProvider: async (userId: string) =>
    NetworkController.authenticatedRequest<CalendarProviderAnswer>(providerPath(userId), HTTPMethods._GET),

  updateCalendarProviderVisibility: async (userId: string, calendarId: string, body: {enabled: boolean}) =>
    NetworkController.authenticatedRequest(
      `${providerPath(userId)}/calendar_importer/calendar_import/${pathSegment(calendarId)}`,
      HTTPMethods._PUT,
      body,
    ),
};

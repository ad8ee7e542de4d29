/*
 * Builds the requests for a user's calendar: the external calendar provider, the `calendar` and
 * `payments` reports, and the meetings. The path helpers extend each other, starting from
 * `userPath`, so user and item ids pass through `pathSegment` there. Nothing is caught here: a
 * failed request rejects, and the caller decides what to do. Because the methods are `async`, an
 * error thrown while a path is built becomes a rejection too.
 */
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';
import type {PAYMENT_LISTS} from './entries/CalendarPaymentEvent';

/**
 * Mind the two ids: the visibility dictionary is keyed by `_id`, while the events come back by
 * `calendar_id`.
 */
interface CalendarImport {
  _id: string;
  calendar_id: string;
  calendar_name: string;
  calendar_color: string;
  enabled: boolean;
}

export interface CalendarProviderResponse {
  calendar_provider?: {calendar_importer: {calendar_imports: CalendarImport[]}};
}

type PaymentRecord = {payment_date_is_tbd?: boolean};
/**
 * Any of the lists may be absent from the response, so read each with a fallback.
 */
type PaymentReport = Partial<Record<(typeof PAYMENT_LISTS)[number], PaymentRecord[]>>;

const userPath = (userId: string) => `users/${pathSegment(userId)}`;
const providerPath = (userId: string) => `${userPath(userId)}/calendar_provider`;
const itemPath = (userId: string, itemId: string) => `${userPath(userId)}/calendar_items/${pathSegment(itemId)}`;
/**
 * Here the prefix comes before the user: "reporting/users/7/reports/payments". `name` is inserted
 * as it is, so pass fixed words only.
 */
const reportPath = (userId: string, name: string) => `reporting/${userPath(userId)}/reports/${name}`;

/** `from` is the first day, `to` is the day after the last one. */
export const CalendarService = {
  getCalendarProvider: async (userId: string) => api.get<CalendarProviderResponse>(providerPath(userId)),

  getCalendarProviderList: async (userId: string) =>
    api.get(`${providerPath(userId)}/calendar_importer/origin_calendars_list`),

  /**
   * Resolves with the events of each external calendar, by its `calendar_id`. The server expects times like
   * "2024-05-01T00:00:00+02:00:00".
   */
  getCalendarProviderByDate: async (userId: string, from: string, to: string) =>
    api.get<Record<string, object[]>>(`${providerPath(userId)}/calendar_importer/events/${from}/${to}`),

  updateCalendarProviderVisibility: async (userId: string, calendarId: string, body: {enabled: boolean}) =>
    api.put(`${providerPath(userId)}/calendar_importer/calendar_import/${pathSegment(calendarId)}`, body),

  getCalendarEvents: async (userId: string, from_date: string, to_date: string) =>
    api.get<{future_events?: {_id: string}[]; past_events?: {_id: string}[]}>(reportPath(userId, 'calendar'), {
      from_date,
      to_date,
    }),
  getPaymentEvents: async (userId: string, from_date: string, to_date: string) =>
    api.get<PaymentReport>(reportPath(userId, 'payments'), {minimal_response: true, from_date, to_date}),

  getCalendarItems: async (userId: string, from_date: string, to_date: string) =>
    api.get<{calendar_items: object[]}>(`${userPath(userId)}/calendar_items`, {from_date, to_date}),
  getCalendarItem: async (userId: string, itemId: string) => api.get(itemPath(userId, itemId)),
  // Creating uses the singular `calendar_item`, unlike the list and the paths of single items.
  createMeeting: async (userId: string, meeting: object) => api.post(`${userPath(userId)}/calendar_item`, meeting),
  editMeeting: async (userId: string, itemId: string, meeting: object) => api.put(itemPath(userId, itemId), meeting),
  /** `notify`: sends an email to the guests. */
  deleteMeeting: async (userId: string, itemId: string, notify: boolean) =>
    api.delete(itemPath(userId, itemId), {notify}),
};

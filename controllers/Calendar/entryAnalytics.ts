/*
 * Builds an entry's analytics properties; just meetings have `fields`, and so a `meeting_type`.
 */
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';

export const entryAnalytics = (entry: AnyCalendarEvent) => ({
  type: entry.type,
  connected_to_project: entry.eventId ? 'yes' : 'no',
  ...('fields' in entry && {meeting_type: entry.fields.type}),
});

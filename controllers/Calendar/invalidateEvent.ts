/*
 * Brings the calendar store up to date with a project's current data. A project that the store
 * already holds is rebuilt from the event without a request; otherwise the dates are loaded from
 * the server, but only if the project's day is already loaded.
 */
import {addDays, dayKey} from '@/core/date/dayKeys';
import {tryAndLog} from '@/core/tryAndLog';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {rootStore} from '@/stores/rootStore';
import {CalendarItemType} from './entries/BaseCalendarEvent';
import {projectEventFrom} from './entries/CalendarProjectEvent';
import {loadProjectDates} from './loadEntries';

export async function invalidateEvent(event: NonRealmEvent) {
  const {calendarStore} = rootStore;
  const held = calendarStore.events[event.id];
  const eventDate = dayKey(event.date);

  // Only project entries have `isTeamProject`. The booked state and this flag are carried over
  // from the held entry, because the rebuilt record has no team flag and would always give false.
  if (held && 'isTeamProject' in held) {
    const record = {
      id: event.id,
      eventName: event.name,
      eventDate,
      eventEndDate: dayKey(event.endDate),
      eventTimeStart: event.eventStartTime,
      eventTimeEnd: event.eventEndTime,
      eventTimezone: event.timezone,
      eventLocation: event.location,
      isBooked: held.type === CalendarItemType._WORKSPACE,
    };
    calendarStore.mergeEvents([{...projectEventFrom(record, true), isTeamProject: held.isTeamProject}]);
    return;
  }

  const userId = UserStoreAccessors.getConnectedUserId();
  if (!userId || !eventDate || !calendarStore.isDayLoaded(eventDate)) return;
  // Started before the request and checked after it, so that an outdated answer isn't merged.
  const isCurrent = calendarStore.requests.start();
  await tryAndLog('A new date of the calendar', async () => {
    const entries = await loadProjectDates(userId, eventDate, addDays(eventDate, 1));
    if (isCurrent()) calendarStore.mergeEvents(entries);
  });
}

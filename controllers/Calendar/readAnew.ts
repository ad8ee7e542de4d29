import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {rootStore} from '@/stores/rootStore';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';
import {loadEntries} from './loadEntries';

/**
 * Brings the loaded months up to date with what others have booked, moved and cancelled. Until the answer comes, all stays
 * as it is; what the member has changed by then is newer than the answer.
 */
export async function readAnew() {
  const {calendarStore} = rootStore;
  const {minDate, maxDate, events: before} = calendarStore;
  const userId = UserStoreAccessors.getConnectedUserId();
  if (!userId || !minDate || !maxDate) return;
  const isStillAsked = calendarStore.answers.ask();
  const {entries, isComplete, hasOutside} = await loadEntries(userId, minDate, maxDate);
  if (!isStillAsked()) return;

  const isUntouched = ({id}: AnyCalendarEvent) => calendarStore.events[id] === before[id];
  calendarStore.mergeEvents(entries.filter(isUntouched));

  const told = new Set(entries.map(({id}) => id));
  for (const entry of Object.values(before)) {
    const isWhole = 'calendarId' in entry ? hasOutside : isComplete;
    const isExpected = isWhole && !!entry.date && calendarStore.isDayLoaded(entry.date);
    if (isExpected && !told.has(entry.id) && isUntouched(entry)) calendarStore.removeEvent(entry.id);
  }
}

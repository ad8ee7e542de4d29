import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {rootStore} from '@/stores/rootStore';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';
import {loadEntries} from './loadEntries';
import {mergeResponse} from './mergeResponse';

const isOutside = (entry: AnyCalendarEvent) => 'calendarId' in entry;

/** Loads the months again. Entries that the member changes before the response arrives are newer, and stay. */
async function readOnce() {
  const {calendarStore} = rootStore;
  const {minDate, maxDate, events: before} = calendarStore;
  const userId = UserStoreAccessors.getConnectedUserId();
  if (!userId || !minDate || !maxDate) return;
  const isCurrent = calendarStore.requests.start();
  const {entries, isComplete, hasOutside, late} = await loadEntries(userId, minDate, maxDate);
  if (!isCurrent()) return;

  const takeOver = (response: readonly AnyCalendarEvent[], isWhole: (entry: AnyCalendarEvent) => boolean) => {
    mergeResponse(response, before);
    const told = new Set(response.map(({id}) => id));
    const isGone = (entry: AnyCalendarEvent) => {
      const {id, date = '', endDate = ''} = entry;
      const isExpected = isWhole(entry) && !!date && date < maxDate && (date >= minDate || endDate >= minDate);
      return isExpected && calendarStore.events[id] === entry && !told.has(id);
    };
    const gone = Object.values(before).filter(isGone);
    if (gone.length) calendarStore.removeEvent(...gone.map(({id}) => id));
  };
  takeOver(entries, entry => (isOutside(entry) ? hasOutside : isComplete));
  void late.then(events => {
    // A later request may have removed some of these events meanwhile. They must not come back.
    const isHere = ({id}: AnyCalendarEvent) => !before[id] || !!calendarStore.events[id];
    if (events && isCurrent()) takeOver(events.filter(isHere), isOutside);
  });
}

const MS_BETWEEN_READINGS = 2000;
/** A request may never finish if the phone changes its network. */
const MS_UNTIL_LOST = 60_000;

let isAsked = false;
let isReading = false;

/** If a request is running, loads the months once more afterwards, because it may return older data. */
export async function refreshEntries() {
  isAsked = true;
  if (isReading) return;
  isReading = true;
  while (isAsked) {
    isAsked = false;
    await tryAndLog('Reading the loaded months', readOnce, MS_UNTIL_LOST);
    await wait(MS_BETWEEN_READINGS);
  }
  isReading = false;
}

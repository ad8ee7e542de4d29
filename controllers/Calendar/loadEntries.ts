import {chunk} from 'es-toolkit/array/chunk';
import {dateOfDay} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {Log} from '@/core/Log';
import {wait} from '@/core/wait';
import {withTimeout} from '@/core/withTimeout';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {rootStore} from '@/stores/rootStore';
import {CalendarService} from './CalendarService';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';
import {meetingFrom} from './entries/CalendarItemEvent';
import {outsideEventFrom} from './entries/CalendarItemGoogle';
import {PAYMENT_LISTS, paymentFrom} from './entries/CalendarPaymentEvent';
import {projectEventFrom} from './entries/CalendarProjectEvent';
import {GoogleCalendarProviders} from './GoogleCalendarProviders';

type Load = (userId: string, from: string, to: string) => Promise<AnyCalendarEvent[]>;

const AT_ONCE = 100;

/** Pauses after each group of records, so that the app responds to taps meanwhile. */
async function inTurns<Raw, Entry>(records: readonly Raw[], read: (record: Raw) => Entry) {
  const entries: Entry[] = [];
  for (const some of chunk(records, AT_ONCE)) {
    if (entries.length) await wait(0);
    entries.push(...some.map(read));
  }
  return entries;
}

export const loadProjectDates: Load = async (...span) => {
  const {future_events = [], past_events = []} = await CalendarService.getCalendarEvents(...span);
  return inTurns([...future_events, ...past_events], event =>
    projectEventFrom(event, WorkspaceController.getWorkspaceByEvent(event._id).length > 0),
  );
};

const loadMeetings: Load = async (...span) =>
  inTurns((await CalendarService.getCalendarItems(...span)).calendar_items, meetingFrom);

/** Leaves out payments that have no date yet. */
const loadPayments: Load = async (...span) => {
  const report = await CalendarService.getPaymentEvents(...span);
  const payments = PAYMENT_LISTS.flatMap(list =>
    (report[list] ?? [])
      .filter(({payment_date_is_tbd}) => list === 'paid_payments' || !payment_date_is_tbd)
      .map(payment => ({payment, list})),
  );
  return inTurns(payments, ({payment, list}) => paymentFrom(payment, list));
};

const midnight = (day: string) => `${formatWithPattern(dateOfDay(day), 'YYYY-MM-DDTHH:mm:ssZ')}:00`;

const loadOutsideEvents: Load = async (userId, from, to) => {
  await GoogleCalendarProviders.whenKnown(userId);
  const {calendarProvider} = rootStore.calendarStore;
  const imports = calendarProvider?.calendar_provider?.calendar_importer.calendar_imports ?? [];
  if (!imports.length) return [];
  const response = await CalendarService.getCalendarProviderByDate(userId, midnight(from), midnight(to));
  const events = imports.flatMap(({_id, calendar_id}) => (response[calendar_id] ?? []).map(event => ({event, _id})));
  return inTurns(events, ({event, _id}) => outsideEventFrom(event, _id));
};

/** How long to wait for external calendars after all other entries have loaded. Later events come through `late`. */
const MS_FOR_OUTSIDE = 3000;

/**
 * Loads all entries of some days. `isComplete`: all projects, meetings and payments have loaded. `hasOutside`: the
 * events of external calendars have loaded in time, and are in `entries`. If not, `late` resolves to them.
 */
export async function loadEntries(userId: string, from: string, to: string) {
  const read = (load: Load) =>
    load(userId, from, to).catch(error => {
      Log.log('A part of the calendar did not load', error);
      return undefined;
    });
  const asked = read(loadOutsideEvents);
  const own = await Promise.all([loadProjectDates, loadMeetings, loadPayments].map(read));
  const outside = await withTimeout(asked, MS_FOR_OUTSIDE).catch(() => undefined);
  return {
    entries: [...own, outside].flatMap(part => part ?? []),
    isComplete: !own.includes(undefined),
    hasOutside: !!outside,
    late: asked.then(events => (outside ? undefined : events)),
  };
}

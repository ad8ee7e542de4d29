/*
 * Decides which entries of a day the member sees and in which form: as dots, cards, payment lines
 * or minimized all-day lines. The getters read the day's entries from the shared `calendarStore`
 * and narrow them with `isShown`, which maps an entry's type to its switch in the store.
 * `calendarOf` supplies the key and colour by which entries are grouped into dots. The `update…`
 * functions at the end change a switch in two places: the persisted UI settings and the store that
 * the getters read.
 */
import {Colors} from '@/constants/Colors';
import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {isOtherUser as isColleague} from '@/model/controllers/isOtherUser';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {rootStore} from '@/stores/rootStore';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';
import {CalendarItemType, isMultiDay} from './entries/BaseCalendarEvent';
import type {CalendarItemEvent} from './entries/CalendarItemEvent';
import type {CalendarPaymentEvent} from './entries/CalendarPaymentEvent';
import {QNCalendarUtils} from './QNCalendarUtils';
import {isShareTeamMembersCalendar} from './teamCalendars';

const {calendarStore} = rootStore;
const {_ITEM, _WORKSPACE, _WORKSPACE_TENTATIVE, _PAYMENT, _GOOGLE} = CalendarItemType;

interface Dot {
  key: string;
  color: string;
}

const MAX_DOTS = 3;

/** A meeting without an owner belongs to the signed-in member. */
const isOwnMeeting = ({fields: {ownerId}}: CalendarItemEvent) => !ownerId || !isColleague(ownerId);

/**
 * The fallback only satisfies the type. Call this after `isOwnMeeting` has returned false, which
 * guarantees an owner: "u7" becomes "team_u7".
 */
const ownerKey = ({fields: {ownerId}}: CalendarItemEvent) => QNCalendarUtils.getSharedCalendarId(ownerId ?? '');

function isShown(entry: AnyCalendarEvent) {
  switch (entry.type) {
    case _GOOGLE:
      return calendarStore.isGoogleProviderVisible(entry.calendarId);
    case _PAYMENT:
      return calendarStore.isFilterPayment;
    case _WORKSPACE:
      return calendarStore.isFilterProjects;
    case _WORKSPACE_TENTATIVE:
      return calendarStore.isFilterTentativeProjects;
    case _ITEM:
      if (isOwnMeeting(entry)) return calendarStore.isFilterMeetings;
      // A colleague's meeting needs both conditions. While `isShareTeamMembersCalendar()` is false
      // it stays hidden, whatever that colleague's own switch says.
      return isShareTeamMembersCalendar() && calendarStore.isMemberProviderVisible(ownerKey(entry));
  }
}

/** Whether the member can show and hide this entry. Some calendars are not in the list of filters. */
function hasFilter(entry: AnyCalendarEvent) {
  const {providerCalendarsVisibility, memberCalendarsVisibility} = calendarStore;
  // `in` asks whether the calendar is listed, not whether it is switched on, so a calendar that is
  // switched off still has a filter.
  if (entry.type === _GOOGLE) return entry.calendarId in providerCalendarsVisibility;
  // Payments, projects and own meetings have fixed switches in the store, so they need no lookup.
  if (entry.type !== _ITEM || isOwnMeeting(entry)) return true;
  return isShareTeamMembersCalendar() && ownerKey(entry) in memberCalendarsVisibility;
}

/**
 * Entries with the same key share one dot: all own meetings fall under "meeting", while each
 * colleague and each external calendar has a separate key.
 */
export function calendarOf(entry: AnyCalendarEvent): Dot & {name?: string} {
  // Used when the entry's calendar is not in the dictionary. Without it, destructuring `undefined`
  // would throw.
  const unknown = {name: undefined, color: Colors.GREY._THREE};
  switch (entry.type) {
    case _GOOGLE: {
      const {name, color} = calendarStore.providerCalendarsVisibility[entry.calendarId] ?? unknown;
      return {key: entry.calendarId, name, color};
    }
    case _PAYMENT:
      return {key: 'payment', color: Colors.GREEN._ONE};
    case _WORKSPACE:
      return {key: 'booked_project', color: Colors.BLUE._RUNNING};
    case _WORKSPACE_TENTATIVE:
      return {key: 'tentative_project', color: Colors.GREY._FOUR};
    case _ITEM: {
      if (isOwnMeeting(entry)) return {key: 'meeting', color: Colors.ORANGE._THREE};
      const {name, color} = calendarStore.memberCalendarsVisibility[ownerKey(entry)] ?? unknown;
      return {key: ownerKey(entry), name, color};
    }
  }
}

/**
 * A day without an entry in the store gives an empty list, so the getters need no check of their
 * own.
 */
const entriesOn = (day: string) => calendarStore.entriesByDay[day] ?? [];
/**
 * A meeting with times also counts as all-day if it spans several days, such as one from May 3,
 * 09:30 to May 5, 17:00.
 */
const isAllDay = (entry: AnyCalendarEvent) => entry.isTimeLess || isMultiDay(entry);

export const CalendarFilter = {
  /** One dot for each calendar, three at most. */
  getDateDots(day: string) {
    // Keyed by calendar, so five shown entries of one calendar give one dot. The dots keep the
    // order in which their calendars first appear.
    const dots = new Map<string, Dot>();
    for (const entry of entriesOn(day)) {
      if (dots.size < MAX_DOTS && isShown(entry)) {
        const {key, color} = calendarOf(entry);
        dots.set(key, {key, color});
      }
    }
    return [...dots.values()];
  },

  /** The entries that are shown as cards. Payments and minimized all-day entries are shown in one line each instead. */
  getDateEvents: (day: string) =>
    entriesOn(day).filter(
      entry => entry.type !== _PAYMENT && !(calendarStore.isMinimizeAllDayEvents && isAllDay(entry)) && isShown(entry),
    ),

  /** The largest amount first. */
  getDatePaymentsSorted: (day: string) =>
    entriesOn(day)
      .filter((entry): entry is CalendarPaymentEvent => entry.type === _PAYMENT && isShown(entry))
      .sort((a, b) => b.amount - a.amount),

  /** Projects and the member's own meetings are always included, other entries only if their calendar is shown. */
  getDateAllDayEvents(day: string) {
    // Nothing to list here in this case, because `getDateEvents` then shows the all-day entries as
    // cards.
    if (!calendarStore.isMinimizeAllDayEvents) return [];
    const isForeign = (entry: AnyCalendarEvent) =>
      entry.type === _GOOGLE || (entry.type === _ITEM && !isOwnMeeting(entry));
    return entriesOn(day).filter(
      entry => entry.type !== _PAYMENT && isAllDay(entry) && (!isForeign(entry) || isShown(entry)),
    );
  },

  // Counts what the member could bring back with a filter. Say all-day entries are minimized, the
  // meetings filter is off, and the day has one all-day and one timed meeting of the member: the
  // all-day one is still listed in its line, so the result is 1. `includes` compares by identity,
  // which works because filtering keeps the same objects.
  countHidden(day: string) {
    const allDay = CalendarFilter.getDateAllDayEvents(day);
    return entriesOn(day).filter(entry => !isShown(entry) && hasFilter(entry) && !allDay.includes(entry)).length;
  },
};

const {_CALENDAR_VIEW, CALENDAR_VIEW} = UIPersistenceKeys;

/**
 * The write is not awaited, so the switch in the store changes without waiting for it.
 */
const keep = (userId: string, name: string, value: boolean) =>
  void UiPersistenceUtils.createOrUpdateUIPersistence(_CALENDAR_VIEW, {[name]: value}, userId);

export function updateFilterPayments(userId: string, isOn: boolean) {
  keep(userId, CALENDAR_VIEW._SHOW_PAYMENTS, isOn);
  calendarStore.setIsFilterPayments(isOn);
}

export function updateFilterTentativeProjects(userId: string, isOn: boolean) {
  keep(userId, CALENDAR_VIEW._SHOW_LEAD_EVENTS, isOn);
  calendarStore.setIsFilterTentativeProjects(isOn);
}

export function updateMinimizeAllDayEvents(userId: string, isOn: boolean) {
  keep(userId, CALENDAR_VIEW._MINIMIZE_ALL_DAY_EVENTS, isOn);
  calendarStore.setIsMinimizeAllDayEvents(isOn);
}

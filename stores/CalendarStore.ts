/*
 * Holds the calendar's entries, filters and loading state, and derives from them which entries
 * belong to which day. Entries arrive through `mergeEvents`, are stored by id, and `entriesByDay`
 * spreads them over the days of `askedSpan`. That span is widened by `askFor` for requested
 * months, while `minDate` and `maxDate` are widened by `updateBoundDates` for loaded ones.
 * `clearPartial` empties the entries and spans but keeps the filters, whereas `dispose` resets the
 * store.
 */
import {omit} from 'es-toolkit/object/omit';
import {makeAutoObservable, observableRef} from 'mobx';
import {CalendarIntegration} from '@/constants/CalendarIntegration';
import {LoadingStatus} from '@/constants/LoadingStatus';
import type {ValueOf} from '@/constants/ValueOf';
import type {CalendarProviderResponse} from '@/controllers/Calendar/CalendarService';
import type {AnyCalendarEvent} from '@/controllers/Calendar/entries/AnyCalendarEvent';
import {addDays, dayKey, daysFrom} from '@/core/date/dayKeys';
import {LatestRequest} from '@/core/LatestRequest';
import type {Kept} from './persistence';
import {reset} from './reset';

/** `value` says whether the calendar is shown. */
type Visibility = Record<string, {name: string; color: string; value: boolean}>;

/** `minDate` is the first day, such as "2030-03-01", and `maxDate` is the day after the last one. */
type Span = {minDate: string; maxDate: string};

type Events = Record<string, AnyCalendarEvent>;
type Status = ValueOf<typeof LoadingStatus>;
type Integration = ValueOf<typeof CalendarIntegration>;

const currentDay = () => dayKey(new Date()) ?? '';

export class CalendarStore {
  /**
   * These are display settings. Entries and spans aren't listed, so they have to be loaded again.
   */
  static readonly kept: Kept<CalendarStore> = [
    'isFilterMeetings',
    'isFilterPayment',
    'isFilterProjects',
    'isFilterTentativeProjects',
    'isMinimizeAllDayEvents',
    'providerCalendarsVisibility',
    'memberCalendarsVisibility',
  ];

  isFilterMeetings = true;
  isFilterPayment = true;
  isFilterProjects = true;
  isFilterTentativeProjects = true;
  isMinimizeAllDayEvents = false;
  providerCalendarsVisibility: Visibility = {};
  memberCalendarsVisibility: Visibility = {};

  /**
   * Set when the store is created and doesn't advance by itself, so `updateToday` has to be called
   * after midnight.
   */
  today = currentDay();
  events: Events = {};
  /** Responses to earlier requests may still contain them. */
  deletedIds = new Set<string>();
  loadingStatus: Status = LoadingStatus._UNSET;
  isGoogleIntegrationSupported: Integration = CalendarIntegration._UNDEFINED;
  isMemberIntegrationSupported: Integration = CalendarIntegration._UNDEFINED;

  calendarProvider: CalendarProviderResponse | null = null;
  /** The span of the loaded months. */
  minDate?: string = undefined;
  maxDate?: string = undefined;
  /** The span of the requested months, even if not all of them have loaded yet. */
  askedSpan?: Span = undefined;
  /** A request that started before `clearPartial` belongs to another business or member. */
  readonly requests = new LatestRequest();

  constructor() {
    // With `observableRef`, MobX notices a new object but not a change inside the old one, so
    // these fields must be replaced and never mutated. Fields marked `false` notify nobody: adding
    // to `deletedIds` doesn't hide an entry that is already in `events`, which takes
    // `removeEvent`.
    makeAutoObservable(this, {
      providerCalendarsVisibility: observableRef,
      memberCalendarsVisibility: observableRef,
      events: observableRef,
      askedSpan: observableRef,
      deletedIds: false,
      calendarProvider: false,
      requests: false,
    });
  }

  get shouldShowCalendar() {
    const unknown = CalendarIntegration._UNDEFINED;
    return this.isGoogleIntegrationSupported !== unknown && this.isMemberIntegrationSupported !== unknown;
  }

  /** Entries without a time come first, the others are sorted by time. */
  get entriesByDay() {
    const days: Record<string, AnyCalendarEvent[]> = {};
    // `Object.values` returns a new array, so sorting it leaves `events` untouched. Because the
    // entries are sorted before they are distributed, each day's list is already in order.
    for (const entry of Object.values(this.events).sort(byTime)) {
      for (const day of daysOf(entry, this.askedSpan)) {
        days[day] ??= [];
        days[day].push(entry);
      }
    }
    return days;
  }

  updateToday() {
    this.today = currentDay();
  }

  isDayLoaded(day: string) {
    // Day keys such as "2027-05-31" sort as text in the order of the calendar. With bounds
    // 2027-05-01 and 2027-06-01, May 31 is loaded and June 1 is not.
    return !!this.minDate && !!this.maxDate && day >= this.minDate && day < this.maxDate;
  }

  mergeEvents(entries: readonly AnyCalendarEvent[]) {
    // Without this filter, a response to a request sent before a deletion would bring the deleted
    // entry back.
    const shown = entries.filter(({id}) => !this.deletedIds.has(id));
    this.events = {...this.events, ...Object.fromEntries(shown.map(entry => [entry.id, entry]))};
  }

  /** In one change, because the calendar renders again after each change. */
  removeEvent(...ids: string[]) {
    // Doesn't record the ids in `deletedIds`, so a later merge can add the same entry again.
    this.events = omit(this.events, ids);
  }

  /** Keeps the member's filters. */
  clearPartial() {
    // Running requests no longer count from here on, which is also why `deletedIds` can be emptied
    // below.
    this.requests.invalidate();
    this.events = {};
    this.deletedIds.clear();
    this.loadingStatus = LoadingStatus._UNSET;
    this.clearQueryDates();
  }

  /**
   * Without `askedSpan`, an entry is shown on its first day only, until `askFor` is called again.
   */
  clearQueryDates() {
    this.minDate = undefined;
    this.maxDate = undefined;
    this.askedSpan = undefined;
  }

  getCalenderEventById(id: string) {
    return this.events[id];
  }

  askFor(span: Span) {
    // Affects `entriesByDay` at once, before any response arrives: an entry that reaches into the
    // new months appears there too.
    this.askedSpan = widened(this.askedSpan, span);
  }

  updateBoundDates(span: Span) {
    // The bounds describe one continuous span, so the new span should adjoin or overlap the loaded
    // one. Otherwise `isDayLoaded` would also return true for the days between them.
    Object.assign(this, widened(this, span));
  }

  setCalendarLoadingStatus(status: Status) {
    this.loadingStatus = status;
  }

  setIsFilterMeetings(isShown: boolean) {
    this.isFilterMeetings = isShown;
  }

  setIsFilterPayments(isShown: boolean) {
    this.isFilterPayment = isShown;
  }

  setIsFilterProjects(isShown: boolean) {
    this.isFilterProjects = isShown;
  }

  setIsFilterTentativeProjects(isShown: boolean) {
    this.isFilterTentativeProjects = isShown;
  }

  setIsMinimizeAllDayEvents(isMinimized: boolean) {
    this.isMinimizeAllDayEvents = isMinimized;
  }

  getGoogleProviderVisiibility(id: string) {
    return this.providerCalendarsVisibility[id];
  }

  isGoogleProviderVisible(id: string) {
    // A calendar that isn't in the record counts as hidden.
    return this.getGoogleProviderVisiibility(id)?.value === true;
  }

  setProviderCalendarVisibility(visibility: Visibility) {
    this.providerCalendarsVisibility = visibility;
  }

  /**
   * The calendar must already be in the record that `setProviderCalendarVisibility` set, otherwise
   * this throws.
   */
  updateProviderCalendarVisibility(id: string, isShown: boolean) {
    this.providerCalendarsVisibility = withValue(this.providerCalendarsVisibility, id, isShown);
  }

  getMemberCalendarVisibility(id: string) {
    return this.memberCalendarsVisibility[id];
  }

  isMemberProviderVisible(id: string) {
    return this.getMemberCalendarVisibility(id)?.value === true;
  }

  setMemberCalendarVisibility(visibility: Visibility) {
    this.memberCalendarsVisibility = visibility;
  }

  updateMemberCalendarVisibility(id: string, isShown: boolean) {
    this.memberCalendarsVisibility = withValue(this.memberCalendarsVisibility, id, isShown);
  }

  supportCalendarIntegration() {
    this.isGoogleIntegrationSupported = CalendarIntegration._SUPPORTED;
  }

  dontSupportCalendarIntegration() {
    this.isGoogleIntegrationSupported = CalendarIntegration._NOT_SUPPORTED;
  }

  setMemberIntegrationSupported() {
    this.isMemberIntegrationSupported = CalendarIntegration._SUPPORTED;
  }

  setProviderCalendarDictionary(response: CalendarProviderResponse) {
    this.calendarProvider = response;
  }

  getProviderCalendarDictionary() {
    return this.calendarProvider;
  }

  /**
   * Also sets both integration answers back to undefined, so `shouldShowCalendar` is false until
   * the two sources have responded again.
   */
  dispose() {
    reset(this);
  }
}

function byTime(a: AnyCalendarEvent, b: AnyCalendarEvent) {
  // If only `a` has no time, the result is 0 - 1 = -1 and `a` comes first. Two entries without a
  // time give 0 and keep their order.
  if (a.isTimeLess || b.isTimeLess) return Number(b.isTimeLess) - Number(a.isTimeLess);
  return (a.start?.getTime() ?? 0) - (b.start?.getTime() ?? 0);
}

/** An entry may last for thousands of years, so apart from its first day only the days within `span` are returned. */
function daysOf({date, endDate = date}: AnyCalendarEvent, span?: Span) {
  // The default for `endDate` covers only undefined, so an entry whose end is null appears on no
  // day.
  if (!date || !endDate) return [];
  if (!span || endDate === date) return [date];
  // Sorting the two keys and taking the second gives the later one, so the days start no earlier
  // than the span.
  const [, first] = [date, span.minDate].sort();
  // The earlier of the two keys. `maxDate` is the day after the span, so 2027-07-01 makes
  // 2027-06-30 the last possible day.
  const [last] = [endDate, addDays(span.maxDate, -1)].sort();
  // The first day is added separately because it may lie before the span. When it lies inside,
  // `daysFrom` returns it as well, and the set prevents the entry from being listed twice on that
  // day.
  return new Set([date, ...daysFrom(first, last)]);
}

/**
 * Missing bounds are taken from `span`. Widening June (2027-06-01 to 2027-07-01) with May
 * (2027-05-01 to 2027-06-01) gives 2027-05-01 to 2027-07-01.
 */
const widened = ({minDate, maxDate}: Partial<Span> = {}, span: Span): Span => ({
  minDate: minDate && minDate < span.minDate ? minDate : span.minDate,
  maxDate: maxDate && maxDate > span.maxDate ? maxDate : span.maxDate,
});

function withValue(visibility: Visibility, id: string, value: boolean): Visibility {
  // Otherwise the copy below would create a calendar without a name or color.
  if (!visibility[id]) throw new Error(`There is no calendar ${id}`);
  // Both levels are copied, because the visibility fields are only observed by reference.
  return {...visibility, [id]: {...visibility[id], value}};
}

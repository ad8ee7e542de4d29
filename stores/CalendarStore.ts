import {makeAutoObservable, observableRef, observableShallow} from 'mobx';
import type {Moment} from 'moment';
import {CalendarIntegration} from '@/constants/CalendarIntegration';
import {LoadingStatus} from '@/constants/LoadingStatus';
import type {ValueOf} from '@/constants/ValueOf';
import type {CalendarProviderAnswer} from '@/controllers/Calendar/CalendarService';
import {deepCopy} from '@/core/deepCopy';
import type {Kept} from './persistence';
import {reset} from './reset';

/** An outside calendar or a colleague's, and whether it is shown. */
type Visibility = Record<string, {name: string; color: string; value: boolean}>;

/** One entry on one of its days. */
type DayRef = {calendarEventId: string; dateString: string};

type Events = Record<string, object>;
type Days = Record<string, DayRef[]>;
type DotColors = Record<string, {key: string; color: string}>;
type Status = ValueOf<typeof LoadingStatus>;
type Integration = ValueOf<typeof CalendarIntegration>;

/** What the member wants to see in the calendar, and the months loaded for it. */
export class CalendarStore {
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

  events: Events = {};
  /** By day ("2030-03-10"). A loaded day without entries has an empty list. */
  eventsArray: Days = {};
  loadingStatus: Status = LoadingStatus._UNSET;
  isGoogleIntegrationSupported: Integration = CalendarIntegration._UNDEFINED;
  isMemberIntegrationSupported: Integration = CalendarIntegration._UNDEFINED;
  /** False for the moment in which the calendar is drawn anew. */
  showCalendar = true;

  googleColorMap: DotColors = {};
  memberColorMap: DotColors = {};
  calendarProvider: CalendarProviderAnswer | null = null;
  /** The first moment of the loaded months, and the first after them. */
  minDate?: Moment = undefined;
  maxDate?: Moment = undefined;

  constructor() {
    makeAutoObservable(this, {
      providerCalendarsVisibility: observableRef,
      memberCalendarsVisibility: observableRef,
      events: observableShallow,
      eventsArray: observableShallow,
      cloneOfEvents: false,
      googleColorMap: false,
      memberColorMap: false,
      calendarProvider: false,
      minDate: false,
      maxDate: false,
    });
  }

  get shouldShowCalendar() {
    const unknown = CalendarIntegration._UNDEFINED;
    return (
      this.showCalendar &&
      this.isGoogleIntegrationSupported !== unknown &&
      this.isMemberIntegrationSupported !== unknown
    );
  }

  /** To be changed and handed back whole, so that the calendar redraws once. */
  get cloneOfEvents() {
    return {clonedEventsArray: deepCopy(this.eventsArray), clonedEvents: deepCopy(this.events)};
  }

  getCalenderEventById(id: string) {
    return this.events[id];
  }

  updateFullObjects(events: Events, eventsArray: Days, status: Status) {
    this.events = events;
    this.eventsArray = eventsArray;
    this.loadingStatus = status;
  }

  clearPartial() {
    this.updateFullObjects({}, {}, LoadingStatus._UNSET);
    this.clearQueryDates();
  }

  clearQueryDates() {
    this.minDate = undefined;
    this.maxDate = undefined;
  }

  updateBoundDates({minDate, maxDate}: {minDate?: Moment; maxDate?: Moment}) {
    this.minDate = minDate ?? this.minDate;
    this.maxDate = maxDate ?? this.maxDate;
  }

  setCalendarLoadingStatus(status: Status) {
    this.loadingStatus = status;
  }

  setShouldShowCalendar(isShown: boolean) {
    this.showCalendar = isShown;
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
    return this.providerCalendarsVisibility[id]?.value === true;
  }

  setProviderCalendarVisibility(visibility: Visibility) {
    this.providerCalendarsVisibility = visibility;
  }

  updateProviderCalendarVisibility(id: string, isShown: boolean) {
    this.providerCalendarsVisibility = withValue(this.providerCalendarsVisibility, id, isShown);
  }

  getMemberCalendarVisibility(id: string) {
    return this.memberCalendarsVisibility[id];
  }

  isMemberProviderVisible(id: string) {
    return this.memberCalendarsVisibility[id]?.value === true;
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

  getProviderCalendarDictionary() {
    return this.calendarProvider;
  }

  setProviderCalendarDictionary(answer: CalendarProviderAnswer) {
    this.calendarProvider = answer;
  }

  dispose() {
    reset(this, {keep: ['showCalendar', 'googleColorMap', 'memberColorMap', 'calendarProvider']});
  }
}

function withValue(visibility: Visibility, id: string, value: boolean): Visibility {
  if (!visibility[id]) throw new Error(`There is no calendar ${id}`);
  return {...visibility, [id]: {...visibility[id], value}};
}

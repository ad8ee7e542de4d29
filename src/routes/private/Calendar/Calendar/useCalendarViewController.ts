/*
 * Holds the chosen day and the visible month, and connects them with the store, the loading of
 * months, the header's buttons and analytics. `monthToLoad` names one month that is still missing,
 * and an effect requests it. Once the store has it, the next render names the next missing month,
 * until the visible month and the chosen day's week are covered. `useReturnToCalendar` handles
 * midnight and returns to the screen.
 */
import {useEffect, useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {LoadingStatus} from '@/constants/LoadingStatus';
import {Screens} from '@/constants/Screens';
import {CalendarController} from '@/controllers/Calendar/CalendarController';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import type {AnyCalendarEvent} from '@/controllers/Calendar/entries/AnyCalendarEvent';
import {entryAnalytics} from '@/controllers/Calendar/entryAnalytics';
import {openEntry} from '@/controllers/Calendar/openEntry';
import {AppEventBus} from '@/core/AppEventBus';
import {dateOfDay, dayKey, monthStart} from '@/core/date/dayKeys';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {rootStore} from '@/stores/rootStore';
import {useReturnToCalendar} from './useReturnToCalendar';
import {monthToLoad} from './weeksOf';

export interface CalendarProps {
  componentId: string;
  data: {
    date?: Date;
    /** True if the calendar is open in its own modal, not in the tab. */
    isStandAlone?: boolean;
    close(componentId: string): void;
  };
}

/** The delay before a month is loaded, so that months which the member only swipes past aren't requested. */
const MS_OF_PASSING = 200;

const page = ANALYTICS_PAGES._CALENDAR;

const track = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {page, ...properties});

/** Reads observable values of the calendar store, so the component that uses this hook must be an `observer`. */
export function useCalendarViewController({componentId, data}: CalendarProps) {
  const {calendarStore} = rootStore;
  // Begins with the given date, or with today if there is none. The initializer runs on mount, so
  // a later change of `data.date` has no effect.
  const [day, setDay] = useState(() => dayKey(data.date) ?? dayKey(new Date()) ?? '');
  const [month, setMonth] = useState(() => monthStart(day));

  // Brings the visible month along with the day. Swiping uses `setMonth` alone, which leaves the
  // chosen day as it is.
  const chooseDay = (chosen: string) => {
    setDay(chosen);
    setMonth(monthStart(chosen));
  };
  useReturnToCalendar(componentId, day, chooseDay);

  const hasMembersChoices = UiPersistenceUtils.getLoadingStatus() === LoadingStatus._IDLE;
  // Waits until the stored choices have the status `_IDLE`. The listener is removed on unmount, or
  // else each calendar opened before would still react to a switch of the company.
  useEffect(() => {
    if (!hasMembersChoices) return;
    void CalendarController.onCalendarLoaded();
    const subscription = AppEventBus.instance.addListener(EVENT.COMPANY._SWITCH, CalendarController.onCalendarLoaded);
    return () => subscription.remove();
  }, [hasMembersChoices]);

  const isShown = calendarStore.shouldShowCalendar;
  const isEmptied = calendarStore.loadingStatus === LoadingStatus._UNSET;
  const wanted = monthToLoad(month, day, first => calendarStore.isDayLoaded(first));
  const asked = useRef('');
  useEffect(() => {
    // After a failure, the same month isn't requested again automatically.
    const asks = `${wanted} for ${month}`;
    // `asked` remembers the wanted and the visible month together, so swiping to another month and
    // back allows a new request after a failure. An emptied store skips this check, because
    // whatever was requested before is gone.
    if (!isShown || (!isEmptied && asked.current === asks)) return;
    asked.current = asks;
    const ask = () => CalendarController.refreshEventsForMonthByDate(wanted);
    // The calendar is covered by the spinner now, so there is no swiping to wait for.
    if (isEmptied) return ask();
    // Each swipe changes `month`, and the cleanup cancels the previous timer. Going from December
    // to March with less than 200 ms between the swipes requests March, but not January or
    // February.
    const timer = setTimeout(ask, MS_OF_PASSING);
    return () => clearTimeout(timer);
  }, [isShown, isEmptied, month, wanted]);

  const {_CLOSE, _FILTER, _TODAY} = Screens.CALENDAR.MAIN;
  const close = () => data.close(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: 'Calendar Screen View'},
    close,
    buttonId => {
      if (buttonId === _CLOSE) close();
      if (buttonId === _FILTER) void CalendarViewController.showFilterCalendarModal();
      if (buttonId !== _TODAY) return;
      // The store's `today` is a stored value that may be from an earlier day, so it is updated
      // before it is read.
      calendarStore.updateToday();
      chooseDay(calendarStore.today);
    },
  );

  return {
    day,
    month,
    chooseDay,
    setMonth,
    isShown,
    isEmptied,
    onEntryPress(entry: AnyCalendarEvent) {
      track('calendar_item', entryAnalytics(entry));
      void openEntry(entry, 'calendar');
    },
    onCreatePress() {
      track('create_meeting');
      // Uses the chosen day, which may lie outside the visible month after a swipe.
      void CalendarViewController.createMeeting({date: dateOfDay(day)});
    },
  };
}

import {useEffect, useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {CALENDAR} from '@/constants/AppConstants/CALENDAR';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {type DayPlan, fetchDayPlan} from '@/controllers/Calendar/fetchDayPlan';
import {AppEventBus} from '@/core/AppEventBus';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {appState} from '@/platform/appState';
import {deviceCalendar} from '@/platform/calendar';
import type {CalendarPermission} from '@/platform/calendar/types';
import {openSystemSettings} from '@/platform/permissions';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnReturn} from '@/src/app/Components/screens/useOnReturn';

interface ProjectDays {
  /** The id of the screen that shows the days. */
  componentId: string;
  id: string;
  date?: Date | null;
  endDate?: Date | null;
}

interface Availability extends DayPlan {
  authStatus?: CalendarPermission;
}

const {_AUTHORIZED, _DENIED, _RESTRICTED} = CALENDAR;

/** The member's other calendar entries on the days of a project. Undefined until they have loaded. */
export function useAvailability({componentId, id, date, endDate}: ProjectDays) {
  const [availability, setAvailability] = useState<Availability>();
  const requests = useRef(new LatestRequest()).current;

  const loadEvents = async (authStatus?: CalendarPermission) => {
    if (!date) return;
    const isCurrent = requests.startLatest();
    const plan = await fetchDayPlan({from: date, to: endDate ?? date, excludedEventId: id}, authStatus === _AUTHORIZED);
    if (!isCurrent()) return;
    // If a request returns fewer entries because a calendar failed, the complete ones are kept. Otherwise a busy day
    // could look free.
    const isLess = (held: Availability) => plan.isIncomplete && !held.isIncomplete && held.authStatus === authStatus;
    setAvailability(held => (held && isLess(held) ? held : {...plan, authStatus}));
  };

  /** Asks for permission only when the days are first shown. When the member returns to the app, only checks it. */
  const evaluateCalendarPermissions = async (mayAsk: boolean) => {
    let authStatus: CalendarPermission | undefined;
    try {
      authStatus = await deviceCalendar.permission();
      if (authStatus === _AUTHORIZED) void AppEventBus.asyncEmit(EVENT.CALENDAR._AUTHORIZATION_UPDATE);
      else if (mayAsk) authStatus = await deviceCalendar.requestPermission();
    } catch (error) {
      Log.log('Error in getting authStatus from Native Calendar: ', error);
    }
    await loadEvents(authStatus);
  };

  const authorizeCalendarAccess = async () => {
    const authStatus = await deviceCalendar.requestPermission().catch(() => undefined);
    const isRefused = authStatus === _DENIED || authStatus === _RESTRICTED;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'native calendar permission', {
      enabled: authStatus === _AUTHORIZED ? 'YES' : 'NO',
    });
    if (isRefused) await openSystemSettings();
    else await loadEvents(authStatus);
  };

  const onNewDays = useLatestCallback(() => {
    setAvailability(undefined);
    void evaluateCalendarPermissions(!availability);
  });
  const onReturn = useLatestCallback(() => void evaluateCalendarPermissions(false));
  useOnReturn(componentId, onReturn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the entries load again when the days change
  useEffect(() => onNewDays(), [date?.getTime(), endDate?.getTime()]);
  useEffect(() => {
    const unsubscribe = appState.subscribe(state => {
      if (state === 'active') onReturn();
    });
    return () => {
      unsubscribe();
      requests.invalidate();
    };
  }, [requests, onReturn]);

  return {availability, authorizeCalendarAccess, tryAgain: () => loadEvents(availability?.authStatus)};
}

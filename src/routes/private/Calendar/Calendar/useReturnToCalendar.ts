import {useRef} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {CalendarController} from '@/controllers/Calendar/CalendarController';
import {dayKey} from '@/core/date/dayKeys';
import {appState} from '@/platform/appState';
import type {AppActivity} from '@/platform/appState/types';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

const MS_UNTIL_OLD = 5 * 60_000;

export const today = () => dayKey(new Date()) ?? '';

/** While the app was away, another day may have begun, and others may have booked. */
export function useReturnToCalendar(day: string, chooseDay: (day: string) => void) {
  const left = useRef({today: today(), time: Date.now()});

  const onActivity = useLatestCallback((activity: AppActivity) => {
    if (activity !== 'active') left.current = {today: today(), time: Date.now()};
    else if (day === left.current.today && day !== today()) chooseDay(today());
  });
  useOnMount(() => appState.subscribe(onActivity));

  useAppEvent(EVENT.APPSTATE._ACTIVE, () => {
    if (Date.now() - left.current.time > MS_UNTIL_OLD) CalendarController.refreshLoadedMonths();
  });
}

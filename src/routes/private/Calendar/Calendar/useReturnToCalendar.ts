import {useRef} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {CalendarController} from '@/controllers/Calendar/CalendarController';
import {appState} from '@/platform/appState';
import type {AppActivity} from '@/platform/appState/types';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

const MS_UNTIL_OLD = 5 * 60_000;

/** While the app was away, another day may have begun, and others may have booked. Its screen must observe. */
export function useReturnToCalendar(day: string, chooseDay: (day: string) => void) {
  const {calendarStore} = rootStore;
  const isToday = day === calendarStore.today;
  const leftAt = useRef(Date.now());

  const onActivity = useLatestCallback((activity: AppActivity) => {
    if (activity !== 'active') {
      leftAt.current = Date.now();
      return;
    }
    calendarStore.updateToday();
    if (isToday && day !== calendarStore.today) chooseDay(calendarStore.today);
  });
  useOnMount(() => {
    calendarStore.updateToday();
    return appState.subscribe(onActivity);
  });

  useAppEvent(EVENT.APPSTATE._ACTIVE, () => {
    if (Date.now() - leftAt.current > MS_UNTIL_OLD) CalendarController.refreshLoadedMonths();
  });
}

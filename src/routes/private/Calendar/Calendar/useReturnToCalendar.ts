import {useRef} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {CalendarController} from '@/controllers/Calendar/CalendarController';
import {appState} from '@/platform/appState';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

const MS_UNTIL_OLD = 5 * 60_000;

const msUntilTomorrow = () => new Date().setHours(24, 0, 0, 0) - Date.now();

/** At midnight, or while the app was away, another day has begun; others may have booked meanwhile. */
export function useReturnToCalendar(day: string, chooseDay: (day: string) => void) {
  const {calendarStore} = rootStore;
  const today = useRef('');
  const leftAt = useRef(Date.now());

  const followToday = useLatestCallback(() => {
    const before = today.current;
    calendarStore.updateToday();
    today.current = calendarStore.today;
    if (day === before && day !== today.current) chooseDay(today.current);
  });
  useOnMount(() => {
    let midnight: ReturnType<typeof setTimeout>;
    const beginDay = () => {
      followToday();
      midnight = setTimeout(beginDay, msUntilTomorrow());
    };
    beginDay();
    const stop = appState.subscribe(activity => {
      clearTimeout(midnight); // a phone's timers stand still while it sleeps
      if (activity === 'active') beginDay();
      else leftAt.current = Date.now();
    });
    return () => {
      clearTimeout(midnight);
      stop();
    };
  });

  useAppEvent(EVENT.APPSTATE._ACTIVE, () => {
    if (Date.now() - leftAt.current > MS_UNTIL_OLD) CalendarController.refreshLoadedMonths();
  });
}

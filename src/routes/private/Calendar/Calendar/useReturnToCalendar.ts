import {useRef} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {CalendarController} from '@/controllers/Calendar/CalendarController';
import {appState} from '@/platform/appState';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useOnReturn} from '@/src/app/Components/screens/useOnReturn';
import {rootStore} from '@/stores/rootStore';

const msUntilTomorrow = () => new Date().setHours(24, 0, 0, 0) - Date.now();

const {refreshLoadedMonths} = CalendarController;

/**
 * If today was selected, selects the new day at midnight, or when the member returns to the app on another day. Also
 * reloads the loaded months on each return to the calendar or the app, so that entries by other people appear.
 */
export function useReturnToCalendar(componentId: string, day: string, chooseDay: (day: string) => void) {
  const {calendarStore} = rootStore;
  const today = useRef('');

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
      clearTimeout(midnight); // timers don't run while the phone sleeps
      if (activity === 'active') beginDay();
    });
    return () => {
      clearTimeout(midnight);
      stop();
    };
  });

  useOnMount(refreshLoadedMonths); // these months may be out of date, because another calendar screen loaded them
  useOnReturn(componentId, refreshLoadedMonths);
  useAppEvent(EVENT.APPSTATE._ACTIVE, refreshLoadedMonths);
}

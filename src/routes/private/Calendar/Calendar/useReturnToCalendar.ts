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
 * At midnight, or while the app was away, another day has begun. What others have booked shows as soon as the member comes
 * back.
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
      clearTimeout(midnight); // a phone's timers stand still while it sleeps
      if (activity === 'active') beginDay();
    });
    return () => {
      clearTimeout(midnight);
      stop();
    };
  });

  useOnMount(refreshLoadedMonths); // another calendar may have loaded them
  useOnReturn(componentId, refreshLoadedMonths);
  useAppEvent(EVENT.APPSTATE._ACTIVE, refreshLoadedMonths);
}

/*
 * Listens to an app event while the component is mounted. Since `hear` stays the same function, a
 * new `listener` on each render is used without subscribing again.
 */
import {useEffect} from 'react';
import {AppEventBus} from '@/core/AppEventBus';
import type {AppEvents, EventName} from '@/core/AppEvents';
import {useLatestCallback} from './useLatestCallback';

export function useAppEvent<Name extends EventName>(event: Name, listener: (payload: AppEvents[Name]) => unknown) {
  const hear = useLatestCallback(listener);
  useEffect(() => {
    const subscription = AppEventBus.instance.addListener(event, hear);
    return () => subscription.remove();
  }, [event, hear]);
}

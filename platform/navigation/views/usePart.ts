import {useEffect, useReducer} from 'react';
import {loadComponent, loadedComponent} from '@/platform/navigation/tree/components';

const MS_BEFORE_THE_NEXT_TRY = 3000;

/** Undefined while the module is loading, null if there is nothing to show. */
export function usePart(name = '') {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const component = loadedComponent(name);

  useEffect(() => {
    if (!name || component !== undefined) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isNeeded = true;
    // Without its top bar, a screen may have no back button. So a module that couldn't be loaded is tried again.
    const retry = () => {
      if (isNeeded) timer = setTimeout(load, MS_BEFORE_THE_NEXT_TRY);
    };
    const load = () => void loadComponent(name).then(redraw, retry);
    load();
    return () => {
      isNeeded = false;
      clearTimeout(timer);
    };
  }, [name, component]);

  return component;
}

import {useEffect, useReducer} from 'react';
import {loadComponent, loadedComponent} from '@/platform/navigation/tree/components';

const MS_BEFORE_THE_NEXT_TRY = 3000;

/** A registered component. Undefined while its module is on the way, null when there is nothing to draw. */
export function usePart(name = '') {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const component = loadedComponent(name);

  useEffect(() => {
    if (!name || component !== undefined) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isNeeded = true;
    // A screen without its bar has no way out, so a module that the line has lost is asked for again.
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

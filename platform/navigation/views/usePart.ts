import {useEffect, useReducer} from 'react';
import {loadComponent, loadedComponent} from '@/platform/navigation/tree/components';

/** A registered component. Undefined while its module is on the way, null when there is nothing to draw. */
export function usePart(name = '') {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const component = loadedComponent(name);

  useEffect(() => {
    if (name && component === undefined) loadComponent(name).then(redraw, () => undefined);
  }, [name, component]);

  return component;
}

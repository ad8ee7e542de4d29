import {useEffect, useRef} from 'react';
import {useIsScreenVisible} from './useIsScreenVisible';

/** Calls `onReturn` each time the screen that covered this one has closed, but not when this screen opens. */
export function useOnReturn(componentId: string, onReturn: () => unknown) {
  const isVisible = useIsScreenVisible(componentId);
  const wasCovered = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new callback isn't a return to the screen
  useEffect(() => {
    if (isVisible && wasCovered.current) void onReturn();
    wasCovered.current = !isVisible;
  }, [isVisible]);
}

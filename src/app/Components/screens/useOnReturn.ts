import {useEffect, useRef} from 'react';
import {useIsScreenVisible} from './useIsScreenVisible';

/** Calls back each time that the screen comes back from under another one, not when it opens. */
export function useOnReturn(componentId: string, onReturn: () => unknown) {
  const isVisible = useIsScreenVisible(componentId);
  const wasCovered = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the way back counts, not a new callback
  useEffect(() => {
    if (isVisible && wasCovered.current) void onReturn();
    wasCovered.current = !isVisible;
  }, [isVisible]);
}

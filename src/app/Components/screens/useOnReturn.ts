import {useEffect, useRef} from 'react';
import {useIsInSight} from './useIsInSight';

/** Calls back each time that the screen comes back from under another one, not when it opens. */
export function useOnReturn(componentId: string, onReturn: () => unknown) {
  const isInSight = useIsInSight(componentId);
  const wasCovered = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the way back counts, not a new callback
  useEffect(() => {
    if (isInSight && wasCovered.current) void onReturn();
    wasCovered.current = !isInSight;
  }, [isInSight]);
}

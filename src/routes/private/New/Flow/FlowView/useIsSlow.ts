import {useEffect, useState} from 'react';
import {SLOW_LOAD_MS} from '@/controllers/SmartFileBuilder/SmartFileLoadTiming';

/** Returns true when the member has waited so long that they may want to leave the screen. */
export function useIsSlow(isWaiting: boolean) {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    if (!isWaiting) return setSlow(false);
    const timer = setTimeout(() => setSlow(true), SLOW_LOAD_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isSlow;
}

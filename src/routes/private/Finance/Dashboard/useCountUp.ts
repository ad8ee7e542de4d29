import {useEffect, useState} from 'react';
import {isMotionReduced} from '@/platform/animation/isMotionReduced';

/** Returns a number that counts up to the target, one step per frame. A target of zero or less is returned at once. */
export function useCountUp(target: number, steps = 50) {
  const isCounted = target > 0 && !isMotionReduced();
  const [step, setStep] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: counts again for each new target
  useEffect(() => {
    let frame = 0;
    const next = (reached: number) => {
      setStep(reached);
      if (reached < steps) frame = requestAnimationFrame(() => next(reached + 1));
    };
    if (isCounted) next(0);
    return () => cancelAnimationFrame(frame);
  }, [target]);

  return isCounted ? Math.round((target * step) / steps) : target;
}

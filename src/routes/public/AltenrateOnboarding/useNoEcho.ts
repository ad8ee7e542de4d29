import {useRef} from 'react';

const MS_BETWEEN_STEPS = 400;

/** A second tap means the step on which it was made, not the next one. */
export function useNoEcho() {
  const actedAt = useRef(0);
  return (act: () => void) => {
    if (Date.now() - actedAt.current < MS_BETWEEN_STEPS) return;
    actedAt.current = Date.now();
    act();
  };
}

import {useRef} from 'react';

const MS_BETWEEN_STEPS = 400;

/** Ignores a second quick tap, which would otherwise apply to the next step. */
export function useNoEcho() {
  const actedAt = useRef(0);
  return (act: () => void) => {
    if (Date.now() - actedAt.current < MS_BETWEEN_STEPS) return;
    actedAt.current = Date.now();
    act();
  };
}

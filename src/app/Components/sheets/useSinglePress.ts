import {useRef} from 'react';

/** Turns what a sheet's buttons do into its answers. The first counts: the buttons stay live while the sheet slides away. */
export function useSinglePress(close: () => void) {
  const isAnswered = useRef(false);
  return (action?: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    action?.();
    close();
  };
}

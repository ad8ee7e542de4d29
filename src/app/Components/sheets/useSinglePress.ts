import {useRef} from 'react';

/** Only the first press counts, because the buttons still work while the sheet slides away. */
export function useSinglePress(close: () => void) {
  const isAnswered = useRef(false);
  return (action?: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    action?.();
    close();
  };
}

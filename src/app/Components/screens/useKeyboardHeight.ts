import {useEffect, useState} from 'react';
import {subscribeToKeyboard} from '@/platform/keyboard';

/** Returns 0 if the window gets smaller instead, and undefined while the keyboard is closed. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState<number>();
  useEffect(
    () =>
      subscribeToKeyboard(({name, endCoordinates}) => {
        if (name === 'keyboardDidShow') setHeight(endCoordinates.height);
        if (name === 'keyboardDidHide') setHeight(undefined);
      }),
    [],
  );
  return height;
}

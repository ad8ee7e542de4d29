import {useEffect, useState} from 'react';
import {subscribeToKeyboard} from '@/platform/keyboard';

/** How much of the window the keyboard covers; 0 where the window itself gets lower. Nothing while it is hidden. */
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

/*
 * Leaves the gesture to `Swipeable` and reduces its events to one callback with true or false.
 */
import {useImperativeHandle, useRef} from 'react';
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable';
import type {SwipeRowProps} from './types';

export function SwipeRow({ref, action, onOpenChange, children}: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);
  // Reads `row.current` only when called, so closing an unmounted row does nothing.
  useImperativeHandle(ref, () => ({close: () => row.current?.close()}));

  return (
    <Swipeable
      ref={row}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => onOpenChange(true)}
      onSwipeableClose={() => onOpenChange(false)}
      renderRightActions={() => action}
    >
      {children}
    </Swipeable>
  );
}

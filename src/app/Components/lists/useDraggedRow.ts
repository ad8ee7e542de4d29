import {useRef, useState} from 'react';
import type {GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView, View} from 'react-native';
import {BLOCK_NATIVE_RESPONDER} from '@/platform/BLOCK_NATIVE_RESPONDER';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {dropPlace} from './dropPlace';

interface Lifted {
  from: number;
  /** The index at which the row would be dropped now. */
  to: number;
  height: number;
}

/** Moves the dragged row to this distance from its original position. */
export type MoveRow = (shift: number) => void;

interface DraggedRowOptions {
  heights(): readonly number[];
  onLift?(isLifted: boolean): void;
  onDragEnd(from: number, to: number): void;
}

/** If the finger is within `EDGE` of the list's top or bottom, the list scrolls by `SCROLL_STEP` in each frame. */
const EDGE = 60;
const SCROLL_STEP = 6;

/** The list scrolls when the finger gets close to its top or bottom. */
export function useDraggedRow({heights, onLift, onDragEnd}: DraggedRowOptions) {
  const [lifted, setLifted] = useState<Lifted>();
  const frame = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const moveRow = useRef<MoveRow>(undefined);
  const fingerY = useRef(0);
  const scrollY = useRef(0);
  /** The position in the list's content at which the finger first touched the screen. */
  const startY = useRef(0);
  const shift = () => fingerY.current + scrollY.current - startY.current;

  const lift = useLatestCallback((from: number, move: MoveRow) => {
    moveRow.current = move;
    move(0);
    setLifted({from, to: from, height: heights()[from]});
    onLift?.(true);
    return BLOCK_NATIVE_RESPONDER;
  });
  const follow = () => {
    if (!lifted) return;
    moveRow.current?.(shift());
    const to = dropPlace(heights(), lifted.from, shift());
    if (to !== lifted.to) setLifted({...lifted, to});
  };
  const drop = () => {
    // When the finger leaves the screen, phones call this twice: as `onTouchEnd` and as `onResponderRelease`.
    if (!lifted || !moveRow.current) return;
    moveRow.current = undefined;
    setLifted(undefined);
    onLift?.(false);
    const to = dropPlace(heights(), lifted.from, shift());
    if (to !== lifted.from) onDragEnd(lifted.from, to);
  };

  /** Repeats itself for each frame until the row is dropped. */
  const scrollAtEdges = (top: number, bottom: number) => {
    if (!moveRow.current || !scroller.current) return;
    const step = fingerY.current < top + EDGE ? -SCROLL_STEP : fingerY.current > bottom - EDGE ? SCROLL_STEP : 0;
    const y = Math.max(0, scrollY.current + step);
    if (y !== scrollY.current) scroller.current.scrollTo({y, animated: false});
    requestAnimationFrame(() => scrollAtEdges(top, bottom));
  };

  // The drag distance is measured from here, even if a slow phone starts to drag the row a few moves later.
  const onDown = ({nativeEvent: {touches, pageY}}: GestureResponderEvent) => {
    if (touches && touches.length > 1) return;
    fingerY.current = touches?.[0]?.pageY ?? pageY;
    startY.current = fingerY.current + scrollY.current;
  };
  const onMove = ({nativeEvent: {pageY}}: GestureResponderEvent) => {
    fingerY.current = pageY;
    follow();
  };
  const onGrant = (event: GestureResponderEvent) => {
    onMove(event);
    frame.current?.measureInWindow((_x, top, _width, height) => scrollAtEdges(top, top + height));
    return BLOCK_NATIVE_RESPONDER;
  };

  return {
    lifted,
    lift,
    frame,
    scroller,
    onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
      scrollY.current = nativeEvent.contentOffset.y;
      follow();
    },
    touchProps: {
      onMoveShouldSetResponderCapture: () => !!lifted,
      onResponderTerminationRequest: () => false,
      onResponderGrant: onGrant,
      onResponderMove: onMove,
      onResponderRelease: drop,
      onResponderTerminate: drop,
      onTouchStart: onDown,
      onTouchEnd: drop,
      ...({onMouseDown: onDown, onMouseUp: drop} as object),
    },
  };
}

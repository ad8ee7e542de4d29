import type {GestureResponderEvent} from 'react-native';
import {tree} from '@/platform/navigation/tree/tree';
import {frontCover} from './covers';
import {isDoubleTap} from './isDoubleTap';

/** The DOM functions that elements of React Native have, too. */
interface Element {
  parentElement: Element | null;
  contains(other: unknown): boolean;
}

interface Touch {
  time: number;
  x: number;
  y: number;
  element?: Element;
  screen?: object;
  cover?: object;
}

let last: Touch = {time: Number.NEGATIVE_INFINITY, x: 0, y: 0};

/**
 * Whether the second touch hits the same button again, or one next to it. A sheet within a screen covers only a part of
 * it, and a button beside the sheet may be tapped several times in a row.
 */
const isInReach = ({element}: Touch, next: Touch) => element?.parentElement?.contains(next.element) ?? false;

/**
 * Whether a touch is the second tap of a double tap whose first tap has brought another screen or sheet to the front.
 */
export function isStray({nativeEvent, target}: GestureResponderEvent) {
  const {timestamp: time, pageX: x, pageY: y, touches} = nativeEvent;
  if (touches.length > 1) return false;
  const element = target as unknown as Element;
  const now: Touch = {time, x, y, element, screen: tree.open.front, cover: frontCover()};
  const hasOtherFront = now.screen !== last.screen || (now.cover !== last.cover && !isInReach(last, now));
  const isSecond = hasOtherFront && isDoubleTap(last, now);
  last = isSecond ? {...last, time} : now;
  return isSecond;
}

import {isDoubleTap} from './isDoubleTap';

const frontOf = (element: Element) => element.closest('[data-front]');

/** Whether a tap has closed or covered what it met. A new screen lies over the old one before that one is inert. */
const hasGone = (first: Element, next: Element) =>
  !first.isConnected || first.closest('[inert]') || frontOf(first) !== frontOf(next);

export function ignoreDoubleTaps() {
  let last = {time: 0, x: 0, y: 0, target: null as Element | null};
  let pointer = '';

  const onPointerDown = ({pointerType}: PointerEvent) => {
    pointer = pointerType;
  };
  /** The press itself would take the caret from where the first tap has led it. */
  const onPress = (event: MouseEvent) => {
    const {type, timeStamp: time, clientX: x, clientY: y, detail} = event;
    const {pointerType = pointer} = event as PointerEvent; // a press does not tell it
    if (!pointerType) return; // a key
    const target = event.target as Element;
    // The system counts a mouse's clicks itself.
    const isSecond = pointerType === 'touch' ? isDoubleTap(last, {time, x, y}) : detail > 1;
    if (isSecond && last.target && hasGone(last.target, target)) {
      last.time = time;
      event.preventDefault();
      event.stopImmediatePropagation();
    } else if (type === 'click') {
      last = {time, x, y, target: target.closest('[tabindex]')};
    }
  };
  addEventListener('pointerdown', onPointerDown, true);
  addEventListener('mousedown', onPress, true);
  addEventListener('click', onPress, true);
}

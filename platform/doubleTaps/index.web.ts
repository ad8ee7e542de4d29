import {isDoubleTap} from './isDoubleTap';

const frontOf = (element: Element) => element.closest('[data-front]');

/**
 * Whether the first tap has closed or covered the element that it hit. A new screen covers the old one before the old
 * one becomes inert, so their `data-front` elements are compared, too.
 */
const hasGone = (first: Element, next: Element) =>
  !first.isConnected || first.closest('[inert]') || frontOf(first) !== frontOf(next);

export function ignoreDoubleTaps() {
  let last = {time: 0, x: 0, y: 0, target: null as Element | null};
  let pointer = '';

  const onPointerDown = ({pointerType}: PointerEvent) => {
    pointer = pointerType;
  };
  /**
   * Listens to `mousedown` as well as `click`: the `mousedown` of a second tap would move the caret out of the field
   * that the first tap has focused.
   */
  const onPress = (event: MouseEvent) => {
    const {type, timeStamp: time, clientX: x, clientY: y, detail} = event;
    const {pointerType = pointer} = event as PointerEvent; // `mousedown` has no `pointerType`
    if (!pointerType) return; // a click by keyboard
    const target = event.target as Element;
    // For a mouse, `detail` is the number of clicks in a row.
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

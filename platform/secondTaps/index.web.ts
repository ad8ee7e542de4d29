/** Between the two taps of a hasty finger, or of one that has seen nothing happen. */
const PAUSE_MS = 500;
const FINGER = 24;

const isOutOfReach = (element: Element) => !element.isConnected || Boolean(element.closest('[inert]'));

/**
 * Who taps twice means one thing. When the first tap has closed or covered it, the second one must not press what has
 * come to lie in its place.
 */
export function ignoreSecondTaps() {
  let last = {time: 0, x: 0, y: 0, target: null as Element | null};

  const onClick = (event: MouseEvent) => {
    const {timeStamp: time, clientX: x, clientY: y, detail} = event;
    const {pointerType} = event as PointerEvent;
    if (!pointerType) return; // a key
    const isNear = time - last.time < PAUSE_MS && Math.hypot(x - last.x, y - last.y) < FINGER;
    const isSecond = pointerType === 'touch' ? isNear : detail > 1; // the system counts a mouse's clicks itself
    if (isSecond && last.target && isOutOfReach(last.target)) {
      last.time = time;
      event.preventDefault();
      event.stopImmediatePropagation();
    } else {
      last = {time, x, y, target: (event.target as Element).closest('[tabindex]')};
    }
  };
  addEventListener('click', onClick, true);
}

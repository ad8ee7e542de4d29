/*
 * Swallows the second click of a double tap when the first one has removed its target or made it
 * inert, so that it doesn't hit whatever appears there instead.
 */
import {isSecondTap} from './isSecondTap';

const isOutOfReach = (element: Element) => !element.isConnected || Boolean(element.closest('[inert]'));

export function ignoreSecondTaps() {
  let last = {time: 0, x: 0, y: 0, target: null as Element | null};

  const onClick = (event: MouseEvent) => {
    const {timeStamp: time, clientX: x, clientY: y, detail} = event;
    const {pointerType} = event as PointerEvent;
    if (!pointerType) return; // a key
    // The system counts a mouse's clicks itself.
    const isSecond = pointerType === 'touch' ? isSecondTap(last, {time, x, y}) : detail > 1;
    if (isSecond && last.target && isOutOfReach(last.target)) {
      // Keeps the first target but renews the time, so a quick third tap is measured from this
      // one.
      last.time = time;
      event.preventDefault();
      event.stopImmediatePropagation();
    } else {
      last = {time, x, y, target: (event.target as Element).closest('[tabindex]')};
    }
  };
  // Capturing on the window runs this before handlers further down the page.
  addEventListener('click', onClick, true);
}

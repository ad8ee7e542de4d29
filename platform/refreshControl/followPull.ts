import type {Follower, Touched} from '../mouse/Follower';

/** In points. */
const FAR_ENOUGH = 144;

interface Pull {
  /** How far the finger has pulled the content down. With 1 or more, the content is refreshed at the end. */
  onMove(share: number): void;
  onEnd(isFarEnough: boolean): void;
}

/** The touch listeners of each element. `followMouse` calls them when the mouse pulls. */
export const pulls = new WeakMap<Element, Follower>();

function isAtTop(target: EventTarget | null, frame: HTMLElement) {
  for (let element = target as HTMLElement | null; element && element !== frame; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return true;
}

export function followPull(frame: HTMLElement, {onMove, onEnd}: Pull) {
  let start: Touched['touches'][0] | undefined;
  let share = 0;

  const onTouchStart = ({touches, target}: Touched) => {
    start = touches.length === 1 && isAtTop(target, frame) ? touches[0] : undefined;
  };
  const onTouchMove = ({touches: [{clientX, clientY}]}: Touched) => {
    if (!start) return false;
    const down = clientY - start.clientY;
    const aside = Math.abs(clientX - start.clientX);
    if (!share && (down <= 0 || aside > down)) {
      start = undefined; // a scroll, or a swipe
      return false;
    }
    if (!share) frame.dispatchEvent(new Event('scroll')); // the row below the finger no longer looks pressed
    share = Math.max(0, down) / FAR_ENOUGH;
    onMove(share);
    return true;
  };
  const onTouchEnd = () => {
    if (share) onEnd(share >= 1);
    start = undefined;
    share = 0;
  };

  const listeners = {
    touchstart: onTouchStart,
    touchmove: onTouchMove,
    touchend: onTouchEnd,
    touchcancel: onTouchEnd,
  };
  pulls.set(frame, listeners);
  const controller = new AbortController();
  // The listeners can be passive: a list that is pulled down is at its top, so there is no scroll to prevent.
  const options = {passive: true, signal: controller.signal};
  for (const [name, listener] of Object.entries(listeners)) {
    frame.addEventListener(name, listener as unknown as EventListener, options);
  }
  return () => controller.abort();
}

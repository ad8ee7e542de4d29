/*
 * Turns touches and mouse presses on a bottom sheet into calls of `grab`, `drag` and `release` on
 * its `SheetMotion`. The handlers share one `drag` record: `start` creates it, `take` grabs the
 * sheet and fills `grabbedAt`, `move` then follows the pointer, and `end` clears the record and
 * passes on the last speed. A touch is taken only after it has moved by `SLOP` and if no content
 * scrolls instead; a mouse press on the handle is taken at once.
 */
import type {SheetMotion} from './SheetMotion';

/** Points after which a touch counts as a drag. */
const SLOP = 4;

interface Drag {
  startY: number;
  grabbedAt?: number;
  lastY: number;
  lastTime: number;
  speed: number;
}

/** With the mouse, only the handle can be dragged. Returns a function that removes the listeners. */
export function followFinger(sheet: HTMLElement, motion: SheetMotion, canPanContent: () => boolean) {
  let drag: Drag | undefined;

  const start = (y: number, time: number) => {
    drag = {startY: y, lastY: y, lastTime: time, speed: 0};
  };

  const take = () => {
    if (!drag) return;
    drag.grabbedAt = motion.grab();
    // A button under the finger must not react when the drag ends. A scroll event cancels its press.
    sheet.dispatchEvent(new Event('scroll'));
  };

  const move = (y: number, time: number) => {
    if (drag?.grabbedAt === undefined) return;
    // Points per millisecond, positive upwards: from 500 to 484 in 8 ms is a speed of 2. The
    // minimum of 1 prevents a division by zero when two events have the same time.
    drag.speed = (drag.lastY - y) / Math.max(time - drag.lastTime, 1);
    drag.lastY = y;
    drag.lastTime = time;
    // A sheet grabbed at a height of 300 with the finger at 500 gets 350 when the finger reaches
    // 450.
    motion.drag(drag.grabbedAt + drag.startY - y);
  };

  const end = (time: number) => {
    const {grabbedAt, speed = 0, lastTime = 0} = drag ?? {};
    drag = undefined;
    // A finger that rests for more than 100 ms before it lifts releases the sheet with speed 0, so
    // its earlier movement doesn't count as a swipe.
    if (grabbedAt !== undefined) motion.release(time - lastTime > 100 ? 0 : speed);
  };

  const onTouchStart = ({touches, target, timeStamp}: TouchEvent) => {
    if (touches.length === 1 && (canPanContent() || isHandle(target))) start(touches[0].clientY, timeStamp);
  };

  const onTouchMove = (event: TouchEvent) => {
    if (!drag) return;
    const y = event.touches[0].clientY;
    if (drag.grabbedAt === undefined) {
      const distance = y - drag.startY;
      if (Math.abs(distance) < SLOP) return;
      // Once the browser scrolls, the event can't be cancelled any more. The sheet then ignores
      // the rest of this touch.
      if (!event.cancelable || scrolls(event.target, sheet, distance)) {
        drag = undefined;
        return;
      }
      take();
    }
    event.preventDefault();
    move(y, event.timeStamp);
  };

  const onMouseDown = (event: MouseEvent) => {
    if (!isHandle(event.target)) return;
    event.preventDefault();
    start(event.clientY, event.timeStamp);
    take();
  };
  const onMouseMove = (event: MouseEvent) => move(event.clientY, event.timeStamp);
  const onEnd = (event: Event) => end(event.timeStamp);

  const controller = new AbortController();
  const {signal} = controller;
  sheet.addEventListener('touchstart', onTouchStart, {signal, passive: true});
  // `onTouchMove` calls `preventDefault`, which has no effect in a passive listener.
  sheet.addEventListener('touchmove', onTouchMove, {signal, passive: false});
  sheet.addEventListener('touchend', onEnd, {signal});
  sheet.addEventListener('touchcancel', onEnd, {signal});
  sheet.addEventListener('mousedown', onMouseDown, {signal});
  // Listens on the window, so a drag goes on and ends properly when the mouse leaves the sheet.
  window.addEventListener('mousemove', onMouseMove, {signal});
  window.addEventListener('mouseup', onEnd, {signal});
  return () => controller.abort();
}

const isHandle = (target: EventTarget | null) => !!(target as Element).closest('[data-testid="sheet.handle"]');

/** `distance` is positive for a drag downwards. */
function scrolls(target: EventTarget | null, sheet: HTMLElement, distance: number) {
  for (let element = target as HTMLElement | null; element && element !== sheet; element = element.parentElement) {
    const {overflowY} = getComputedStyle(element);
    if (overflowY !== 'auto' && overflowY !== 'scroll') continue;
    const room = distance > 0 ? element.scrollTop : element.scrollHeight - element.clientHeight - element.scrollTop;
    // Scroll positions can be fractions, so a rest of up to 1 counts as the end.
    if (room > 1) return true;
  }
  return false;
}

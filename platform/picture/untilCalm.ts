/** In points per millisecond. When a list scrolls faster, nobody can recognize its images. */
const FLUNG = 1.2;
const PAUSE_IN_MS = 250;

let last = {top: 0, at: 0, speed: 0};

// Uses the average speed: after a late frame, the speed of a single scroll event would be too low.
addEventListener(
  'scroll',
  ({target, timeStamp}) => {
    const top = target instanceof Element ? target.scrollTop : 0;
    const speed = Math.abs(top - last.top) / Math.max(timeStamp - last.at, 1);
    last = {top, at: timeStamp, speed: (last.speed + speed) / 2};
  },
  {capture: true, passive: true},
);

const isFlung = (now: number) => last.speed > FLUNG && now - last.at < PAUSE_IN_MS;

const waiting = new Set<() => void>();
let isLooking = false;

function lookInNextFrame() {
  isLooking = waiting.size > 0;
  if (isLooking) requestAnimationFrame(callNext);
}

function callNext(now: number) {
  const [next] = waiting;
  if (next && !isFlung(now)) {
    waiting.delete(next);
    next();
  }
  lookInNextFrame();
}

/** Only one callback runs per frame. Returns a function that cancels the call. */
export function untilCalm(callback: () => void) {
  waiting.add(callback);
  if (!isLooking) lookInNextFrame();
  return () => void waiting.delete(callback);
}

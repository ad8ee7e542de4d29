/** Points a millisecond. Faster than that nobody makes out a picture. */
const FLUNG = 1.2;
const PAUSE_IN_MS = 250;

let last = {top: 0, at: 0, speed: 0};

// The mean of the last ones: a frame that comes late looks slow on its own.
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

/** Calls back in a frame of its own, as soon as no list is flung. The function it returns takes the wish back. */
export function untilCalm(callback: () => void) {
  waiting.add(callback);
  if (!isLooking) lookInNextFrame();
  return () => void waiting.delete(callback);
}

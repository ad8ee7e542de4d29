/** Points a millisecond. Faster than that nobody makes out a picture. */
const FLUNG = 1.2;
const PAUSE_IN_MS = 250;

let last = {top: 0, at: 0, speed: 0};

addEventListener(
  'scroll',
  ({target, timeStamp}) => {
    const top = target instanceof Element ? target.scrollTop : 0;
    last = {top, at: timeStamp, speed: Math.abs(top - last.top) / Math.max(timeStamp - last.at, 1)};
  },
  {capture: true, passive: true},
);

const isFlung = (now: number) => last.speed > FLUNG && now - last.at < PAUSE_IN_MS;

/**
 * Calls back at once, or, while a list is flung, when it has calmed down. The function it returns takes the wish back.
 * It looks in frames, which know of their scrolling: between two slow ones a flung list seems to stand still.
 */
export function untilCalm(callback: () => void) {
  let frame = 0;
  const look = (now: number) => {
    if (isFlung(now)) frame = requestAnimationFrame(look);
    else callback();
  };
  look(last.at);
  return () => cancelAnimationFrame(frame);
}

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

const isFlung = () => last.speed > FLUNG && performance.now() - last.at < PAUSE_IN_MS;

/** Calls back at once, or, while a list is flung, when it has calmed down. The function it returns takes the wish back. */
export function untilCalm(callback: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    if (isFlung()) timer = setTimeout(look, PAUSE_IN_MS);
    else callback();
  };
  look();
  return () => clearTimeout(timer);
}

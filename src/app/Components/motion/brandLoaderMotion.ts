import {animations} from '@/platform/animation';
import type {Animation, Frame} from '@/platform/animation/types';

export const LOOP_MS = 1600;
const STEPS = 40;
const LANDING = 0.3;
const RISE = 0.7;

/** The disc drops into the nest, waits, and rises again. */
const discAt = (time: number): Frame => {
  const fall = Math.min(time / LANDING, 1) ** 2;
  const rise = Math.max((time - RISE) / (1 - RISE), 0);
  return {translateY: -12 * (1 - fall + rise * (2 - rise))};
};

/** Swings when the disc has landed, and then comes to rest. */
const swingAt = (time: number, degrees: number): Frame => {
  const sincePush = (time - LANDING) / (1 - LANDING);
  if (sincePush <= 0) return {rotate: 0};
  return {rotate: degrees * Math.sin(sincePush * 3 * Math.PI) * (1 - sincePush) ** 2 * 1.4};
};

function everyStep(frameAt: (time: number) => Frame): Animation {
  const between = Array.from({length: STEPS - 1}, (_, step) => (step + 1) / STEPS);
  return {
    from: frameAt(0),
    ...Object.fromEntries(between.map(time => [time, frameAt(time)])),
    to: frameAt(1),
  };
}

animations.set('nestLoaderDisc', everyStep(discAt));
animations.set(
  'nestLoaderNest',
  everyStep(time => swingAt(time, 4)),
);
animations.set(
  'nestLoaderLeaf',
  everyStep(time => swingAt(time - 0.05, 7)),
);

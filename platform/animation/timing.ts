import type {AnimationProps, Easing} from './types';

const COMING: Easing = [0.2, 0, 0, 1];
const LEAVING: Easing = [0.4, 0, 1, 1];

export const UNFOLDING = {duration: 300, easing: [0.42, 0, 1, 1] as Easing};

/** Animations that hide something are faster than those that show it. */
export function timingOf({animation = '', duration, easing}: AnimationProps) {
  const isLeaving = animation.includes('Out');
  return {duration: duration ?? (isLeaving ? 200 : 400), easing: easing ?? (isLeaving ? LEAVING : COMING)};
}

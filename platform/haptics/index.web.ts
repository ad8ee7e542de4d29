import type {HapticPattern} from './types';

const MILLISECONDS: Record<HapticPattern, number | number[]> = {
  notificationSuccess: [10, 60, 20],
  notificationError: [20, 60, 20, 60, 20],
  clockTick: 5,
  keyboardTap: 5,
  selection: 5,
  impactLight: 10,
  impactMedium: 15,
};

export function playHaptic(pattern: HapticPattern) {
  // Before the member's first touch, browsers don't vibrate, and log a warning.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(MILLISECONDS[pattern]);
}

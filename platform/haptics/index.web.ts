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
  // Browsers refuse, loudly, before the first touch.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(MILLISECONDS[pattern]);
}

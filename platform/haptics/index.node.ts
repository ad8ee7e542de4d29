import type {HapticPattern} from './types';

/** For tests. */
export const playedHaptics: HapticPattern[] = [];

export const playHaptic = (pattern: HapticPattern) => void playedHaptics.push(pattern);

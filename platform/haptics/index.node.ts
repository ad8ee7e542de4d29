/*
 * Records the patterns in their order instead of playing them, for tests.
 */
import type {HapticPattern} from './types';

export const playedHaptics: HapticPattern[] = [];

export const playHaptic = (pattern: HapticPattern) => void playedHaptics.push(pattern);

/*
 * Plays a pattern through `expo-haptics`, without making the caller wait for its end.
 */
import * as Haptics from 'expo-haptics';
import type {HapticPattern} from './types';

/**
 * The values are functions, because a call written here directly would vibrate once, while the
 * module loads, and never again.
 */
const patterns: Record<HapticPattern, () => Promise<void>> = {
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
  // This effect and the next belong to Android's own set.
  clockTick: () => Haptics.performAndroidHapticsAsync(Haptics.AndroidHaptics.Clock_Tick),
  keyboardTap: () => Haptics.performAndroidHapticsAsync(Haptics.AndroidHaptics.Keyboard_Tap),
  selection: () => Haptics.selectionAsync(),
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  impactMedium: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium),
};

/** Errors are ignored: the app works the same on a device that can't vibrate. */
export const playHaptic = (pattern: HapticPattern) => void patterns[pattern]().catch(() => {});

/**
 * The tables typed as a `Record` of these names don't compile until a new name has an entry.
 */
export type HapticPattern =
  | 'notificationSuccess'
  | 'notificationError'
  | 'clockTick'
  | 'keyboardTap'
  | 'selection'
  | 'impactLight'
  | 'impactMedium';

export type HapticPattern = 'notificationSuccess' | 'notificationError' | 'clockTick' | 'selection' | 'impactLight';

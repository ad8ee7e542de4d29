/*
 * Gives two time tracking screens notReady as their load function.
 */
import {notReady} from '@/src/routes/Binding';

export const timeBindings = {
  TrackTimeActionSheet: {load: notReady, hasGestureRoot: true},
  TrackTimeSave: {load: notReady},
} as const;

import type {LoadComponent} from '@/platform/navigation/types';

/** Gestures need no root in a browser. */
export const inGestureRoot = (load: LoadComponent) => load;

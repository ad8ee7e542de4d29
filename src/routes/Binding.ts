import type {LoadComponent} from '@/platform/navigation/types';

/** Loads the screen on first use. Screens that swipe or drag stand in the gesture root. */
export type Binding = {load: LoadComponent; hasGestureRoot?: true};

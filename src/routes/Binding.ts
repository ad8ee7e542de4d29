import type {ComponentType} from 'react';
import type {LoadComponent} from '@/platform/navigation/types';

/** Loads the screen on first use. Screens that swipe or drag stand in the gesture root. */
export type Binding = {load: LoadComponent; hasGestureRoot?: true};

// biome-ignore lint/suspicious/noExplicitAny: it takes what the screen to come will take
export const notReady = (): Promise<ComponentType<any>> =>
  import('./public/NotReady/NotReady').then(module => module.NotReady);
export const nothing = async () => null;

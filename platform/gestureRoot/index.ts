import type {LoadComponent} from '@/platform/navigation/types';

/** Gestures load with the first screen that needs them. */
export const inGestureRoot =
  (load: LoadComponent): LoadComponent =>
  async () => {
    const [component, {withGestureRoot}] = await Promise.all([load(), import('./withGestureRoot')]);
    return component && withGestureRoot(component);
  };

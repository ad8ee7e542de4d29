import {afterAnimations} from '@/platform/animation/afterAnimations';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';

/** Loads the hosted page after the screen's animations, because the member doesn't need it yet. */
export const PersistentWebViewLater = lazyComponent(async () => {
  await afterAnimations();
  const module = await import('./PersistentWebViewInit');
  return module.PersistentWebViewInit;
});

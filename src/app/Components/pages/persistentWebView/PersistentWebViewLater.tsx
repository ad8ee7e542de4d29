import {afterAnimations} from '@/platform/animation/afterAnimations';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';

/** Nobody waits for the page, so what the screen shows comes first. */
export const PersistentWebViewLater = lazyComponent(async () => {
  await afterAnimations();
  const module = await import('./PersistentWebViewInit');
  return module.PersistentWebViewInit;
});

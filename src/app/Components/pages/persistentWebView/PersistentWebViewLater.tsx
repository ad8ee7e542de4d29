import {afterAnimations} from '@/platform/animation/afterAnimations';
import {loadedLater} from '@/src/app/Components/screens/loadedLater';

/** Nobody waits for the page, so what the screen shows comes first. */
export const PersistentWebViewLater = loadedLater(async () => {
  await afterAnimations();
  const module = await import('./PersistentWebViewInit');
  return module.PersistentWebViewInit;
});

/**
 * Loads the code for mouse drags only where the main pointer is precise.
 */
export async function startMouse() {
  if (matchMedia('(pointer: fine)').matches) (await import('./followMouse')).followMouse();
}

/** Loads the support for a mouse only on devices that have one. */
export async function startMouse() {
  if (matchMedia('(pointer: fine)').matches) (await import('./followMouse')).followMouse();
}

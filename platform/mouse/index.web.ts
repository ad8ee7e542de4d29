/** What only a mouse needs comes where there is one. */
export async function startMouse() {
  if (matchMedia('(pointer: fine)').matches) (await import('./followMouse')).followMouse();
}

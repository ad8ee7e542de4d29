import type {KeyboardChange} from './types';

export const dismissKeyboard = () => (document.activeElement as HTMLElement | null)?.blur?.();

/** The part of the window that a soft keyboard covers tells whether one is open. */
export function subscribeToKeyboard(listener: (change: KeyboardChange) => void) {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  let height = 0;
  const onResize = () => {
    const covered = Math.max(0, Math.round(window.innerHeight - viewport.height));
    if (covered === height) return;
    height = covered;
    const endCoordinates = {height};
    listener({name: height ? 'keyboardWillShow' : 'keyboardWillHide', endCoordinates});
    listener({name: height ? 'keyboardDidShow' : 'keyboardDidHide', endCoordinates});
  };
  viewport.addEventListener('resize', onResize);
  return () => viewport.removeEventListener('resize', onResize);
}

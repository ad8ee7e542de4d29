import type {KeyboardChange} from './types';

/** A smaller change of the window's height comes from the browser's own bars, not from a keyboard. */
const LOWEST_KEYBOARD = 120;

/** Browsers treat every scroll as a drag, also the one that brings the focused field into view. */
export const KEYBOARD_ON_DRAG = 'none';

/** Only fields lose the focus. If a button lost it, members who use the keyboard would lose their place on the page. */
export function dismissKeyboard() {
  const active = document.activeElement as HTMLElement | null;
  if (active?.matches('input, textarea, [contenteditable=true], iframe')) active.blur();
}

const placeInUse = () =>
  document.activeElement?.closest('input, textarea, [contenteditable=true], [role=dialog], [role=alertdialog]');

/**
 * Returns a function that tells later whether a field may take the focus. It may not if the member has put the focus
 * into another field or dialog since.
 */
export function noteFocus() {
  const before = placeInUse();
  return (field: unknown) => {
    const now = placeInUse();
    return !now || now === before || now.contains(field as Node | null);
  };
}

/** The height of the window without a keyboard, by its width, because it changes when the phone is turned. */
const fullHeights = new Map<number, number>();

function isKeyboardOpen(height: number) {
  const fullHeight = Math.max(fullHeights.get(window.innerWidth) ?? 0, height);
  fullHeights.set(window.innerWidth, fullHeight);
  return fullHeight - height > LOWEST_KEYBOARD;
}

/**
 * `index.html` asks browsers to make the page lower when the on-screen keyboard opens. In a browser that doesn't,
 * `endCoordinates` has the height that the keyboard covers.
 */
export function subscribeToKeyboard(listener: (change: KeyboardChange) => void) {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  let isOpen = isKeyboardOpen(viewport.height);

  const onResize = () => {
    const wasOpen = isOpen;
    isOpen = isKeyboardOpen(viewport.height);
    if (isOpen === wasOpen) return;
    const endCoordinates = {height: isOpen ? Math.max(0, Math.round(window.innerHeight - viewport.height)) : 0};
    listener({name: isOpen ? 'keyboardWillShow' : 'keyboardWillHide', endCoordinates});
    listener({name: isOpen ? 'keyboardDidShow' : 'keyboardDidHide', endCoordinates});
  };
  viewport.addEventListener('resize', onResize);
  return () => viewport.removeEventListener('resize', onResize);
}

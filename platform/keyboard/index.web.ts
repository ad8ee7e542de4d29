import type {KeyboardChange} from './types';

/** What takes less of the window is a bar of the browser's own. */
const LOWEST_KEYBOARD = 120;

/** Every scroll would count as a drag here, also the one that brings the field into sight. */
export const KEYBOARD_ON_DRAG = 'none';

/** Whoever works without a mouse loses their place when anything else gives up the focus. */
export function dismissKeyboard() {
  const active = document.activeElement as HTMLElement | null;
  if (active?.matches('input, textarea, [contenteditable=true], iframe')) active.blur();
}

const placeInUse = () =>
  document.activeElement?.closest('input, textarea, [contenteditable=true], [role=dialog], [role=alertdialog]');

/** Answers later whether a field may still take the focus: the member has not turned to another one, or to a sheet, since. */
export function noteFocus() {
  const before = placeInUse();
  return (field: unknown) => {
    const now = placeInUse();
    return !now || now === before || now.contains(field as Node | null);
  };
}

/** The height of the window without a keyboard, by its width: a turned phone has another. */
const fullHeights = new Map<number, number>();

function isKeyboardOpen(height: number) {
  const fullHeight = Math.max(fullHeights.get(window.innerWidth) ?? 0, height);
  fullHeights.set(window.innerWidth, fullHeight);
  return fullHeight - height > LOWEST_KEYBOARD;
}

/**
 * A soft keyboard makes the page lower, because `index.html` asks for it. Where a browser does not do so, the keyboard's
 * height is what it covers.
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

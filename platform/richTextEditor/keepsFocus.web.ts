const keep = (event: Event) => event.preventDefault();

/** For the bar below the editor: its buttons leave the focus, and with it the keyboard, where it is. */
export function keepsFocus(bar: unknown) {
  const element = bar as HTMLElement | null;
  element?.addEventListener('mousedown', keep);
  return () => element?.removeEventListener('mousedown', keep);
}

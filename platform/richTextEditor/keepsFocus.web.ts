const keep = (event: Event) => event.preventDefault();

/** A click on the bar's buttons doesn't take the focus from the text, so the keyboard stays open. */
export function keepsFocus(bar: unknown) {
  const element = bar as HTMLElement | null;
  element?.addEventListener('mousedown', keep);
  return () => element?.removeEventListener('mousedown', keep);
}

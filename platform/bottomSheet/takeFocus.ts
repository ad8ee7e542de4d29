const FIELDS = 'input, textarea, [contenteditable=true]';

/** The field may be in the iframe that shows a smart file. */
function isTyping(active: Element | null): boolean {
  if (active instanceof HTMLIFrameElement) return isTyping(active.contentDocument?.activeElement ?? null);
  return active?.matches(FIELDS) ?? false;
}

/**
 * Moves the focus into an open sheet, for keyboards and screen readers. The returned function gives it back to the
 * element that had it before, or else to the sheet's screen. A member who is typing keeps the focus.
 */
export function takeFocus(sheet: HTMLElement) {
  const before = document.activeElement as HTMLElement | null;
  const screen = sheet.parentElement?.closest<HTMLElement>('[tabindex="-1"]');
  if (!isTyping(before)) sheet.focus({preventScroll: true});

  return () => {
    const {activeElement} = document;
    if (activeElement && activeElement !== document.body && !sheet.contains(activeElement)) return;
    const isThere = before?.isConnected && before !== document.body && !isTyping(before);
    (isThere ? before : screen)?.focus({preventScroll: true});
  };
}

const FIELDS = 'input, textarea, [contenteditable=true]';

/** Also within the page of a smart file. */
function isTyping(active: Element | null): boolean {
  if (active instanceof HTMLIFrameElement) return isTyping(active.contentDocument?.activeElement ?? null);
  return active?.matches(FIELDS) ?? false;
}

/**
 * Keys and the screen reader go on in a sheet, and once it is gone where they were before, or else on its screen.
 * Whoever types goes on typing.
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

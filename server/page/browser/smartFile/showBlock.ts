const behavior = () => (matchMedia('(prefers-reduced-motion)').matches ? 'auto' : 'smooth');

/** The line with the caret, if the member types in a text that is longer than half the screen. */
function lineAmid(shown: Element) {
  const {activeElement} = document;
  const isWritten = activeElement instanceof HTMLElement && activeElement.isContentEditable;
  if (!isWritten || !shown.contains(activeElement) || shown.clientHeight < innerHeight / 2) return undefined;
  const at = getSelection()?.focusNode;
  return at instanceof Element ? at : at?.parentElement;
}

/** Scrolls a selected block to the top, because its sheet covers the lower half of the screen. */
export function showBlock(id: string) {
  const shown = document.querySelector(`[data-key="${CSS.escape(id)}"]`);
  const line = shown && lineAmid(shown);
  if (line) line.scrollIntoView({block: 'nearest', behavior: behavior()});
  else shown?.scrollIntoView({block: 'start', behavior: behavior()});
}

export const showFault = () =>
  document.querySelector('.fault')?.scrollIntoView({block: 'center', behavior: behavior()});

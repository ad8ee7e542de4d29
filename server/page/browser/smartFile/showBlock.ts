const behavior = () => (matchMedia('(prefers-reduced-motion)').matches ? 'auto' : 'smooth');

/** The line of a text longer than half the view in which the member has begun to write. */
function lineAmid(shown: Element) {
  const {activeElement} = document;
  const isWritten = activeElement instanceof HTMLElement && activeElement.isContentEditable;
  if (!isWritten || !shown.contains(activeElement) || shown.clientHeight < innerHeight / 2) return undefined;
  const at = getSelection()?.focusNode;
  return at instanceof Element ? at : at?.parentElement;
}

/** Scrolls a selected block to the top: the sheet that opens leaves the upper half of the view. */
export function showBlock(id: string) {
  const shown = document.querySelector(`[data-key="${CSS.escape(id)}"]`);
  const line = shown && lineAmid(shown);
  if (line) line.scrollIntoView({block: 'nearest', behavior: behavior()});
  else shown?.scrollIntoView({block: 'start', behavior: behavior()});
}

/** The first thing for which the file waits. */
export const showFault = () =>
  document.querySelector('.fault')?.scrollIntoView({block: 'center', behavior: behavior()});

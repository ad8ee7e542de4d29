const behavior = () => (matchMedia('(prefers-reduced-motion)').matches ? 'auto' : 'smooth');

/** Scrolls a selected block to the top: the sheet that opens leaves the upper half of the view. */
export function showBlock(id: string) {
  const shown = document.querySelector(`[data-key="${CSS.escape(id)}"]`);
  shown?.scrollIntoView({block: 'start', behavior: behavior()});
}

/** The first thing for which the file waits. */
export const showFault = () =>
  document.querySelector('.fault')?.scrollIntoView({block: 'center', behavior: behavior()});

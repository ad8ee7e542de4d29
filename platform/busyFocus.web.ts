/** It had the focus when it was switched off, as happens to buttons while their request runs. */
let busy: HTMLButtonElement | undefined;

/** To the button, once it can be pressed again, unless somebody has gone on meanwhile. */
export function returnFocus() {
  if (!busy || busy.disabled || !document.activeElement?.contains(busy)) return;
  busy.focus({preventScroll: true});
  busy = undefined;
}

/** Browsers take the focus from a button that is switched off, and never give it back. */
export function startBusyFocus() {
  const observer = new MutationObserver(returnFocus);
  addEventListener('focusout', ({target}) => {
    if (!(target instanceof HTMLButtonElement) || !target.disabled) return;
    busy = target;
    observer.disconnect();
    observer.observe(target, {attributeFilter: ['disabled']});
  });
  addEventListener('focusin', ({target}) => {
    const element = target as Element;
    if (busy && !element.closest('dialog') && !element.contains(busy)) busy = undefined;
  });
}

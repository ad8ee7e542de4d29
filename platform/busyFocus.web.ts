/** The button that had the focus when it was disabled. Buttons are disabled while their request runs. */
let busy: HTMLButtonElement | undefined;

/** Does nothing if the member has moved the focus since. */
export function returnFocus() {
  if (!busy || busy.disabled || !document.activeElement?.contains(busy)) return;
  busy.focus({preventScroll: true});
  busy = undefined;
}

/** Browsers remove the focus from a button that is disabled, and don't return it. */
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

/** The second of two quick taps does nothing. After a step that resolves with true, the screen is closing. */
export function skipWhileRunning() {
  let isBusy = false;
  return async (step: () => Promise<unknown>) => {
    if (isBusy) return;
    isBusy = true;
    let isLast = false;
    try {
      isLast = (await step()) === true;
    } finally {
      isBusy = isLast;
    }
  };
}

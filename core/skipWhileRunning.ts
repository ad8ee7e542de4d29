/**
 * Runs one step at a time: the second of two quick taps does nothing. Nothing more runs after a step that answers true,
 * since its screen is on the way out.
 */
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

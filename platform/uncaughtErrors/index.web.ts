export function onUncaughtError(listener: (error: unknown) => void) {
  addEventListener('error', ({error}) => listener(error));
  addEventListener('unhandledrejection', ({reason}) => listener(reason));
}

/** Hears of scripts that did not come, where nobody else has dealt with it. */
export function onLostScript(listener: () => void) {
  addEventListener('unhandledrejection', event => {
    if (event.reason?.name !== 'LostScript') return;
    event.preventDefault();
    listener();
  });
}

export function keepLoggedErrorsQuiet() {}

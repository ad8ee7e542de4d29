export function onUncaughtError(listener: (error: unknown) => void) {
  addEventListener('error', ({error}) => listener(error));
  addEventListener('unhandledrejection', ({reason}) => listener(reason));
}

/** Calls the listener when a script couldn't be loaded and no other code has handled this. */
export function onLostScript(listener: () => void) {
  addEventListener('unhandledrejection', event => {
    if (event.reason?.name !== 'LostScript') return;
    event.preventDefault();
    listener();
  });
}

export function keepLoggedErrorsQuiet() {}

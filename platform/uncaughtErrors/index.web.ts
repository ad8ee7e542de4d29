export function onUncaughtError(listener: (error: unknown) => void) {
  addEventListener('error', ({error}) => listener(error));
  addEventListener('unhandledrejection', ({reason}) => listener(reason));
}

export function keepLoggedErrorsQuiet() {}

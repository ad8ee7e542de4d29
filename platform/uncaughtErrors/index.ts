/** Calls the listener for each uncaught error, before the system handles the error as usual. */
export function onUncaughtError(listener: (error: unknown) => void) {
  const former = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    former(error, isFatal);
  });
}

/** Does nothing on phones, where all scripts are installed with the app. */
export function onLostScript(_listener: () => void) {}

/** Otherwise React Native treats an error that the app only logs like a crash. */
export function keepLoggedErrorsQuiet() {
  Object.assign(console, {reportErrorsAsExceptions: false});
}

/** Hears of errors that nobody has caught. What the system does about them stays as it is. */
export function onUncaughtError(listener: (error: unknown) => void) {
  const former = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    former(error, isFatal);
  });
}

/** On a phone all scripts are there. */
export function onLostScript(_listener: () => void) {}

/** An error that the app only logs is no crash. */
export function keepLoggedErrorsQuiet() {
  Object.assign(console, {reportErrorsAsExceptions: false});
}

import {ErrorUtils} from 'react-native';

/** Hears of errors that nobody has caught. What the system does about them stays as it is. */
export function onUncaughtError(listener: (error: unknown) => void) {
  const former = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    former(error, isFatal);
  });
}

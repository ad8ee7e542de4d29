import {appState} from '.';

/** Calls the function at once, or if the app is in the background, as soon as it is active again. */
export function whenActive(callback: () => void) {
  if (appState.current() === 'active') return callback();
  const stop = appState.subscribe(activity => {
    if (activity !== 'active') return;
    stop();
    callback();
  });
}

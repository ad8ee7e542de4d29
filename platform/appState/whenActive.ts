import {appState} from '.';

/** If the app is in the background, waits until it is active again. */
export function whenActive(callback: () => void) {
  if (appState.current() === 'active') return callback();
  const stop = appState.subscribe(activity => {
    if (activity !== 'active') return;
    stop();
    callback();
  });
}

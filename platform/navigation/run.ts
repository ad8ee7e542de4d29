import {registerRootComponent} from 'expo';
import {type ComponentType, createElement, useEffect} from 'react';

type Launch = {root: ComponentType; onLaunched: () => void};

/** Android may create the app's window several times. `onLaunched` is called for each window. */
function Window({root, onLaunched}: Launch) {
  useEffect(onLaunched, [onLaunched]);
  return createElement(root);
}

export const run = (root: ComponentType, onLaunched: () => void) =>
  registerRootComponent(() => createElement(Window, {root, onLaunched}));

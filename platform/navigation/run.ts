import {registerRootComponent} from 'expo';
import {type ComponentType, createElement, useEffect} from 'react';

type Launch = {root: ComponentType; onLaunched: () => void};

/** The system may make the window anew; then the app launches again. */
function Window({root, onLaunched}: Launch) {
  useEffect(onLaunched, [onLaunched]);
  return createElement(root);
}

export const run = (root: ComponentType, onLaunched: () => void) =>
  registerRootComponent(() => createElement(Window, {root, onLaunched}));

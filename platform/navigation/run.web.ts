/*
 * Renders the root once a layer or an overlay is drawn. `onLaunched` opens the first screens, and
 * the change in either list calls `start`.
 */
import type {ComponentType} from 'react';
import {AppRegistry} from 'react-native';
import {startBusyFocus} from '../busyFocus';
import {startSpaceBar} from './spaceBar';
import {tree} from './tree/tree';

/** The page's splash screen stays until the first screen can be rendered. */
export function run(root: ComponentType, onLaunched: () => void) {
  startSpaceBar();
  startBusyFocus();
  const {drawnLayers, drawnOverlays} = tree.open;
  const start = () => {
    if (!drawnLayers.get().length && !drawnOverlays.get().length) return;
    // Both subscriptions end first, so that later changes don't run the app again.
    for (const stop of stops) stop();
    AppRegistry.registerComponent('main', () => root);
    AppRegistry.runApplication('main', {rootTag: document.getElementById('root')});
  };
  const stops = [drawnLayers, drawnOverlays].map(cell => cell.subscribe(start));
  // Called last, when both subscriptions exist.
  onLaunched();
}

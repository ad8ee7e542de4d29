import type {ComponentType} from 'react';
import {AppRegistry} from 'react-native';

/** Launched before anything is drawn, so that the first drawing holds the first screen. */
export function run(root: ComponentType, onLaunched: () => void) {
  onLaunched();
  AppRegistry.registerComponent('main', () => root);
  AppRegistry.runApplication('main', {rootTag: document.getElementById('root')});
}

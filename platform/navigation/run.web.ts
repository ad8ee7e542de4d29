import type {ComponentType} from 'react';
import {AppRegistry} from 'react-native';

export function run(root: ComponentType) {
  AppRegistry.registerComponent('main', () => root);
  AppRegistry.runApplication('main', {rootTag: document.getElementById('root')});
}

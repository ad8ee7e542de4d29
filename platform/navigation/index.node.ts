import {ANY_NAME} from './components';
import {TAB_BAR_HEIGHT, TOP_BAR_HEIGHT} from './look';
import {showWithoutWindow} from './showWithoutWindow';
import {tree} from './tree';
import type {NavigationLayer} from './types';

/** For tests of what opens screens: every name can be opened, and `presentationOf` tells what is. */
export const Navigation: NavigationLayer = Object.assign(tree, {
  constants: async () => ({topBarHeight: TOP_BAR_HEIGHT, statusBarHeight: 0, bottomTabsHeight: TAB_BAR_HEIGHT}),
});

Navigation.registerComponent(ANY_NAME, async () => () => null);
showWithoutWindow(tree);

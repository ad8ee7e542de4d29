import {ANY_NAME} from './tree/components';
import {showWithoutWindow} from './tree/showWithoutWindow';
import {tree} from './tree/tree';
import type {NavigationLayer} from './types';
import {TAB_BAR_HEIGHT, TOP_BAR_HEIGHT} from './views/look';

/** For unit tests: screens with any name can be opened, and `presentationOf` tells whether they are open. */
export const Navigation: NavigationLayer = Object.assign(tree, {
  constants: async () => ({topBarHeight: TOP_BAR_HEIGHT, statusBarHeight: 0, bottomTabsHeight: TAB_BAR_HEIGHT}),
});

Navigation.registerComponent(ANY_NAME, async () => () => null);
showWithoutWindow(tree);

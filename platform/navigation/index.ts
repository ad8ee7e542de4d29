import {listenToBackButton} from './backButton';
import {Host} from './Host';
import {startInsets} from './insets';
import {TAB_BAR_HEIGHT, TOP_BAR_HEIGHT} from './look';
import {ICON, TABS} from './partNames';
import {run} from './run';
import {tree} from './tree';
import type {LoadComponent, NavigationLayer} from './types';

/** Called once, by the entry, when the listeners of the start stand. The kit draws the icons of the bars. */
export function startNavigation({loadIcon}: {loadIcon: LoadComponent}) {
  tree.registerComponent(ICON, loadIcon);
  tree.registerComponent(TABS, () => import('./Tabs').then(module => module.Tabs));
  listenToBackButton(() => tree.goBack());
  run(Host);
}

export const Navigation: NavigationLayer = Object.assign(tree, {
  constants: async () => ({
    topBarHeight: TOP_BAR_HEIGHT,
    statusBarHeight: startInsets().top,
    bottomTabsHeight: TAB_BAR_HEIGHT + startInsets().bottom,
  }),
});

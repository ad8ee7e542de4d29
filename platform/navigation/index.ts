/*
 * Starts the navigation and exposes the tree as the app's `Navigation` object. The parts of the
 * bars are registered as loaders under fixed names, and only then does `run` get the host view.
 */
import {startBackButton} from './backButton';
import {run} from './run';
import {FAILURE, ICON, SPINNER, TABS, TOP_BAR} from './tree/partNames';
import {tree} from './tree/tree';
import type {LoadComponent, NavigationLayer} from './types';
import {Host} from './views/Host';
import {startInsets} from './views/insets';
import {TAB_BAR_HEIGHT, TOP_BAR_HEIGHT} from './views/look';

interface KitParts {
  loadIcon: LoadComponent;
  loadSpinner: LoadComponent;
  loadFailure: LoadComponent;
}

/** Called once by index.ts, after the app has subscribed to the events that it needs at its start. */
export function startNavigation({loadIcon, loadSpinner, loadFailure}: KitParts) {
  tree.registerComponent(ICON, loadIcon);
  tree.registerComponent(SPINNER, loadSpinner);
  tree.registerComponent(FAILURE, loadFailure);
  tree.registerComponent(TABS, () => import('./views/Tabs').then(module => module.Tabs));
  tree.registerComponent(TOP_BAR, () => import('./views/TopBar').then(module => module.TopBar));
  tree.backPresses.listenTo(startBackButton());
  // Comes last, so that the parts and the back button are set up before anyone hears of the
  // launch.
  run(Host, () => tree.events().emit('launched', undefined));
}

/**
 * `Object.assign` extends the tree itself, so `Navigation` and `tree` are the same object.
 */
export const Navigation: NavigationLayer = Object.assign(tree, {
  async constants() {
    const {top, bottom} = await startInsets();
    // The tab bar's height includes the bottom inset, just as `TabBar` draws it.
    return {topBarHeight: TOP_BAR_HEIGHT, statusBarHeight: top, bottomTabsHeight: TAB_BAR_HEIGHT + bottom};
  },
});

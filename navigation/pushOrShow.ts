import {NavigationAdapter} from './NavigationAdapter';
import type {ScreenLayout} from './ScreenProps';

/** Pushes the screen onto the stack of the screen `componentId`. Without an id, it opens in a modal. */
export const pushOrShow = (componentId: string | undefined, component: ScreenLayout) =>
  componentId
    ? NavigationAdapter.push(componentId, {component})
    : NavigationAdapter.showModal({stack: {children: [{component}]}});

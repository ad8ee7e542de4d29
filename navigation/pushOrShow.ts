import {NavigationAdapter} from './NavigationAdapter';
import type {ScreenLayout} from './ScreenProps';

/** On the stack of the screen that asks, and without one in a modal. */
export const pushOrShow = (componentId: string | undefined, component: ScreenLayout) =>
  componentId
    ? NavigationAdapter.push(componentId, {component})
    : NavigationAdapter.showModal({stack: {children: [{component}]}});

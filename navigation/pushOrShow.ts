import {NavigationAdapter} from './NavigationAdapter';
import type {ScreenLayout} from './ScreenProps';

/** Without an id, opens the screen in a modal. */
export const pushOrShow = (componentId: string | undefined, component: ScreenLayout) =>
  componentId
    ? NavigationAdapter.push(componentId, {component})
    : NavigationAdapter.showModal({stack: {children: [{component}]}});

/*
 * Opens the screen for reordering pages as a page sheet modal with a stack of its own, without top
 * bar and tabs. onClose is only passed on as a prop, so it is up to that screen to call it.
 */
import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

export const openReorderActionSheetScreen = (passProps: {flowId: string; onClose(): void}) =>
  NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: {
            name: PrivateRoutes.PagesReorder,
            passProps,
            options: {
              layout: {componentBackgroundColor: Colors.WHITE._ONE},
              topBar: {visible: false},
              bottomTabs: {visible: false},
              modalPresentationStyle: 'pageSheet',
            },
          },
        },
      ],
    },
  });

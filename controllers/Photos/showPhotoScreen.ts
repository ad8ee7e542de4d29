/*
 * Opens the photo viewer on a black background with a see-through top bar. The order decides the
 * way: a push goes onto the stack of `componentId`, while a modal gets a new stack with the viewer
 * as its only screen and leaves `componentId` unused. The same order also reaches the viewer in
 * its props and selects the matching leave button, so the three must agree.
 */
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

interface ShownPhoto {
  url: string;
  /** The photo in a small size, which is shown while `url` loads. */
  smallUrl?: string;
}

type Order = typeof NavigationAdapter.ORDER._PUSH | typeof NavigationAdapter.ORDER._MODAL;

export async function showPhotoScreen(
  componentId: string,
  photo: ShownPhoto,
  order: Order = NavigationAdapter.ORDER._PUSH,
) {
  const isPushed = order === NavigationAdapter.ORDER._PUSH;
  const component = {
    name: PrivateRoutes.QNPhotoViewer,
    passProps: {data: {...photo, order}},
    options: {
      popGesture: true,
      layout: {backgroundColor: Colors.BLACK._ONE},
      statusBar: {style: 'light' as const},
      topBar: {
        visible: true,
        drawBehind: true,
        noBorder: true,
        animate: false,
        title: {text: ''},
        background: {color: Colors.BLACK._ONE_OPACITY, translucent: true},
        leftButtons: [{...leaveButton(isPushed, Screens.GENERAL.PHOTO), color: Colors.WHITE._ONE}],
      },
    },
  };
  if (isPushed) await NavigationAdapter.push(componentId, {component});
  else await NavigationAdapter.showModal({stack: {children: [{component}]}});
}

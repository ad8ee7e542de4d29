import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import type {Options} from '@/platform/navigation/types';
import {NavigationAdapter} from './NavigationAdapter';

interface ModalScreen {
  name: string;
  passProps?: object;
  title?: string;
  /** Of the button that closes the screen. */
  closeId: string;
  testID?: string;
  closeColor?: string;
  /** Laid over what most screens have. */
  options?: Options;
}

/** Shows a screen in a modal of its own, with a title and a way out. */
export function openModal({
  name,
  passProps,
  title,
  closeId,
  testID = 'e2e_rules',
  closeColor = Colors.GREY._TWO,
  options = {},
}: ModalScreen) {
  const topBar = {
    visible: true,
    ...(title && {title: {text: title, ...DESIGN._TITLE}}),
    leftButtons: [{id: closeId, testID, icon: ICON_IMAGE.NAV_BAR._CLOSE, color: closeColor}],
    ...options.topBar,
  };
  return NavigationAdapter.showModal({
    stack: {children: [{component: {name, passProps, options: {...options, topBar}}}]},
  });
}

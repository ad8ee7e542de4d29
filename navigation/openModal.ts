/*
 * Opens a screen as the first one of a new stack in a modal, with a close button at the left of
 * its top bar.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import type {Options} from '@/platform/navigation/types';
import {NavigationAdapter} from './NavigationAdapter';
import type {PassProps, RouteName, ScreenLayout} from './ScreenProps';

type ModalScreen<Name extends RouteName> = {
  name: Name;
  title?: string;
  closeId: string;
  testID?: string;
  closeColor?: string;
  /** Further options. `topBar` overrides the title and the close button. */
  options?: Options;
} & PassProps<Name>;

export function openModal<Name extends RouteName>({
  name,
  passProps,
  title,
  closeId,
  testID = 'e2e_rules',
  closeColor = Colors.GREY._TWO,
  options = {},
}: ModalScreen<Name>) {
  // The caller's `topBar` is spread last and only one level deep: passing `leftButtons` replaces
  // the whole list, including the button with `closeId`.
  const topBar = {
    visible: true,
    ...(title && {title: {text: title, ...DESIGN._TITLE}}),
    leftButtons: [{id: closeId, testID, icon: ICON_IMAGE.NAV_BAR._CLOSE, color: closeColor}],
    ...options.topBar,
  };
  // `topBar` follows the spread, or else the caller's own would replace the merged one.
  const component = {name, passProps, options: {...options, topBar}} as ScreenLayout;
  return NavigationAdapter.showModal({stack: {children: [{component}]}});
}

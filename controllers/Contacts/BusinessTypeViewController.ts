/*
 * Pushes the screen on which a kind of company is chosen, with a visible top bar that has the
 * caller's title and a back button.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ScreenProps} from '@/navigation/ScreenProps';
import {screenLayout} from '@/navigation/screenLayout';

/**
 * `componentId` names the screen whose stack receives the new one. The type of `passProps` is
 * looked up by route, so if that screen's props change, callers that no longer fit fail to
 * compile.
 */
export const BusinessTypeViewController = {
  /** The kinds of company, on top of the screen that asks. */
  push: (componentId: string, title: string, passProps: ScreenProps[typeof PrivateRoutes.SelectVendorType]) =>
    NavigationAdapter.push(componentId, {
      component: screenLayout(PrivateRoutes.SelectVendorType, passProps, {
        topBar: {
          visible: true,
          animate: true,
          drawBehind: false,
          noBorder: true,
          elevation: 0,
          title: {text: title, ...DESIGN._TITLE},
          leftButtons: [
            {
              id: Screens.COMMUNITY.SELECT_VENDOR_TYPE._BACK,
              testID: 'e2e_rules',
              icon: ICON_IMAGE.NAV_BAR._BACK,
              color: Colors.GREY._TWO,
            },
          ],
        },
      }),
    }),
};

/*
 * Opens one and the same verification screen for two purposes, and `twoFactorPurpose` in the
 * passed data tells the screen which one it serves. For a login it is pushed onto the stack of the
 * given component; for finance it opens as a modal. Both use the same close id, so the screen can
 * recognise either button by it.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PublicRoutes} from '@/navigation/RouteNames';
import {TwoFactorPurpose} from './TwoFactorPurpose';

export const TwoFactorScreens = {
  /** The close button goes back to the login form: a member without their phone may want to use another account. */
  showLogin2FA: (componentId: string) =>
    NavigationAdapter.push(componentId, {
      component: {
        name: PublicRoutes.TwoFactorAuth,
        passProps: {data: {twoFactorPurpose: TwoFactorPurpose.LOGIN}},
        options: {
          topBar: {
            noBorder: true,
            leftButtons: [{id: Screens.TwoFactorAuth._CLOSE, icon: ICON_IMAGE.NAV_BAR._CLOSE, color: Colors.GREY._TWO}],
          },
        },
      },
    }),

  // Needs no component id, because a modal opens above the current screens instead of joining
  // their stack.
  showFinance2FA: () =>
    openModal({
      name: PublicRoutes.TwoFactorAuth,
      passProps: {data: {twoFactorPurpose: TwoFactorPurpose.FINANCE}},
      title: 'Phone verification',
      closeId: Screens.TwoFactorAuth._CLOSE,
      testID: TestIds.FINANCE_DASHBOARD._2FA_CLOSE_BUTTON,
      options: {modalPresentationStyle: 'fullScreen'},
    }),
};

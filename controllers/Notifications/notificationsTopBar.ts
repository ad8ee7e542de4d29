/*
 * Sets what the notifications tab shows outside its list: the number on the tab and the buttons of
 * the top bar. Both go through `Navigation.mergeOptions` for the tab's component, so they can
 * change while the screen is open. The button arrays are built from scratch on each call to
 * `toggleMarkAsReadButton`.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {Colors} from '@/constants/Colors';
import {NOTIFICATIONS_TAB_COMPONENT} from '@/constants/NotificationTypes';
import {Screens} from '@/constants/Screens';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {Navigation} from '@/navigation/Navigation';
import {PublicRoutes} from '@/navigation/RouteNames';
import {IS_IPHONE} from '@/platform/device';
import type {ButtonOptions} from '@/platform/navigation/types';

/** 0 removes the badge. */
export const showBadge = (count: number) =>
  Navigation.mergeOptions(NOTIFICATIONS_TAB_COMPONENT, {bottomTab: {badge: count ? String(count) : ''}});

/** If the setup guide is hidden, an invisible button of the same size keeps the title in the center. */
function setupGuideButton(): ButtonOptions {
  // Read when the buttons are built, so a change of the guide shows up only after the next call of
  // `toggleMarkAsReadButton`.
  const isShown = SetupGuideController.isShowSetupGuide();
  const {SetupGuideSmallProgressButton, InvisibleSetupGuideSmallProgressButton} = PublicRoutes;
  return {
    id: 'progress2',
    component: {
      name: isShown ? SetupGuideSmallProgressButton : InvisibleSetupGuideSmallProgressButton,
      passProps: {page: isShown ? 'notifications_tab' : undefined, data: {backgroundType: SETUP_GUIDE.PROGRESS._LIGHT}},
    },
  };
}

/**
 * A disabled button stays in place and turns grey, so the bar's layout doesn't shift. The guide's
 * button is passed along each time, on iPhones only; elsewhere the left side is empty.
 */
export const toggleMarkAsReadButton = (enabled: boolean) =>
  Navigation.mergeOptions(NOTIFICATIONS_TAB_COMPONENT, {
    topBar: {
      leftButtons: IS_IPHONE ? [setupGuideButton()] : [],
      rightButtons: [
        {
          id: Screens.TABS.NOTIFICATION._MARK_ALL_AS_READ,
          testID: 'e2e_rules',
          icon: ICON_IMAGE.NAV_BAR.NOTIFICATIONS._CHECK,
          accessibilityLabel: 'Mark all as read',
          enabled,
          color: enabled ? Colors.BLUE._THREE : Colors.GREY._THREE,
        },
      ],
    },
  });

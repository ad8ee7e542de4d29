/*
 * Connects the notification settings with the permission, the system settings and two pages of the
 * app. The result of asking for permission goes through `SettingsViewActions` into the settings
 * store, where the switch finds it. The two pages are opened by `openPage`, which gives them the
 * same top bar.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {Log} from '@/core/Log';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {openSystemSettings} from '@/platform/permissions';
import {SettingsViewActions} from './SettingsViewActions';

const {_MOBILE_NOTIFICATIONS, _APP_PREFERENCE} = Screens.TABS.SETTINGS;

/**
 * The type of `name` admits just these two routes. `backId` differs between the pages, so a press
 * of the back button can be told apart by its id.
 */
const openPage = (
  componentId: string,
  name: typeof PrivateRoutes.MobileNotifications | typeof PrivateRoutes.AppPreferences,
  title: string,
  backId: string,
) =>
  NavigationAdapter.push(componentId, {
    component: {
      name,
      options: {
        topBar: {
          title: {text: title, ...DESIGN._TITLE},
          leftButtons: [{id: backId, icon: ICON_IMAGE.NAV_BAR._BACK, color: Colors.GREY._TWO}],
        },
      },
    },
  });

export const PushNotificationSettingsActions = {
  // The promise resolves even if the request fails, so a caller must read the outcome from the
  // store and not wait for an error.
  async enablePushNotifications() {
    Log.log('enablePushNotifications started');
    try {
      const isEnabled = await PushNotificationsController.enablePushNotifications();
      // A refusal arrives here as false, without an exception.
      SettingsViewActions.setPushEnabled(isEnabled);
      Log.log('enablePushNotifications finished: ', isEnabled);
    } catch (error) {
      // An error counts as switched off. Otherwise the store could keep showing true from an
      // earlier attempt.
      SettingsViewActions.setPushEnabled(false);
      Log.log('enablePushNotifications failed: ', error);
    }
  },

  viewAppNativeSettings: openSystemSettings,

  showNotificationSettingsActionSheet: () =>
    ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.NotificationSettingsActionSheet}),

  openMobileNotificationsPage: (componentId: string) =>
    openPage(componentId, PrivateRoutes.MobileNotifications, 'Mobile notifications', _MOBILE_NOTIFICATIONS._BACK),

  openAppPreferencesPage: (componentId: string) =>
    openPage(componentId, PrivateRoutes.AppPreferences, 'App preferences', _APP_PREFERENCE._BACK),
};

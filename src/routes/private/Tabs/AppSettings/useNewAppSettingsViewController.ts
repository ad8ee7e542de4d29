/*
 * Supplies the state of the settings screen and keeps it fresh while the screen is mounted. On
 * mount it subscribes to app events, then checks the notification and calendar permissions once;
 * later events repeat those checks. Results go to the shared settings state through
 * `SettingsViewActions`, and the notification result also to local state, which controls the
 * banner. Refreshing by hand is separate and reloads only the connected user.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {isFullNativeCalendarPermissions} from '@/controllers/Calendar/NativeCalendarPermissions';
import {refreshCompanySettings} from '@/controllers/Calendar/teamCalendars';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {SecurityNumberController} from '@/controllers/SecurityNumber/SecurityNumberController';
import {SettingsViewActions} from '@/controllers/Settings/SettingsViewActions';
import {getIsInSetupGuideDaysLimit} from '@/controllers/SetupGuide/getIsInSetupGuideDaysLimit';
import {hasNewSetupGuide} from '@/controllers/SetupGuide/hasNewSetupGuide';
import {AppEventBus} from '@/core/AppEventBus';
import {DeviceInfoController} from '@/core/DeviceInfoController';
import {Globals} from '@/core/Globals';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {UserController} from '@/model/controllers/UserController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

/**
 * With version 4.2, build 310 and script version 77 this gives "v 4.2 (310), rev 77".
 */
const version = () =>
  `v ${DeviceInfoController.getVersionWrapper()} (${DeviceInfoController.getBuildNumberWrapper()}), rev ${Globals.SCRIPT_VERSION}`;

const refreshCalendar = () =>
  tryAndLog('Reading the calendar permission', async () =>
    SettingsViewActions.setCalendarEnabled(await isFullNativeCalendarPermissions()),
  );

/**
 * The flag lives in the shared settings state, which the hook reads back as `isRefreshing`. It has
 * to be cleared after the await, or the spinner would stop before the user is reloaded.
 */
async function onRefresh() {
  SettingsViewActions.setRefreshing(true);
  await tryAndLog('Refreshing the member', () => UserController.refreshConnectedUser());
  SettingsViewActions.setRefreshing(false);
}

export function useNewAppSettingsViewController() {
  // Starts as true so that the banner doesn't flash up before the first check has finished.
  const [isPushNotificationsEnabled, setPushNotificationsEnabled] = useState(true);

  const refreshNotifications = async () => {
    // A failed check counts as disabled, so the banner is shown.
    const isEnabled = await PushNotificationsController.isPushNotificationsFullyEnabled().catch(() => false);
    SettingsViewActions.setPushEnabled(isEnabled);
    setPushNotificationsEnabled(isEnabled);
  };
  // The checks don't wait for each other, so a slow one doesn't hold up the other.
  const refreshPermissions = () => {
    void refreshNotifications();
    void refreshCalendar();
  };

  // Permissions can be changed in the system settings while the app is in the background, so they
  // are read again when it becomes active.
  useOnMount(() => {
    const {addListener: follow} = AppEventBus.instance;
    const subscriptions = [
      follow(EVENT.APPSTATE._ACTIVE, refreshPermissions),
      follow(EVENT.PUSH._REGISTERED_DEVICE_TOKEN, refreshNotifications),
      follow(EVENT.CALENDAR._AUTHORIZATION_UPDATE, refreshCalendar),
      follow(EVENT.BANK_ACCOUNT.SECURITY_PHONE_NUMBER._CONTINUE_WITH_ADD_SECURITY_NUMBER, () => {
        // While the member adds a bank account, another screen handles this event.
        if (!SettingsViewActions.getIsAddBankDetailsSession()) {
          return SecurityNumberController.continueToEmailCodeVerification();
        }
      }),
    ];
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'settings', {page: 'settings'});
    // The events only tell of later changes, so the first values are read here.
    refreshPermissions();
    void tryAndLog('Reading the company settings', refreshCompanySettings);
    void SettingsViewActions.checkAIComposerData();
    void SettingsViewActions.checkPriorityLeadsData();

    // Without this, the handlers would go on running after the screen is gone, and a second visit
    // would add another set.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  });

  // `isLoaded` is tested first, so the other guide checks don't run before the store has its data.
  // Comparing `isActivated` with true makes an undefined value count as not activated.
  return {
    isPushNotificationsEnabled,
    isRefreshing: SettingsViewActions.getIsRefreshing(),
    onRefresh,
    showSetupGuideWidget: rootStore.setupGuideStore.isLoaded && hasNewSetupGuide() && getIsInSetupGuideDaysLimit(),
    /** Members who have finished setting up their account change the app's settings more often, so these come first. */
    userActivatedAndAddedBankAccount:
      UserController.getConnectedUser().isActivated === true && CompanyStoreController.isCompletedBankVerification(),
    versionText: version(),
  };
}

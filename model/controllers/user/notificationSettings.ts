/*
 * Keeps the member's notification settings in step between the server and the preferences on the
 * device. A refresh reads them from the server, drops unknown vendor types, stores the lists and
 * the radius, and then announces the change. An update goes the other way: it writes to the
 * preferences first and then sends the request.
 */
import {runInAction} from 'mobx';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {EXTENDED_CREATIVE_TYPES_MAP} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES_MAP';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {UserService} from '@/core/UserService';
import {PreferencesController} from '../PreferencesController';
import {UserStoreAccessors} from '../UserStoreAccessors';
import {ownId} from './ownId';

/**
 * The camel case form of the server's settings. Only the two lists and the radius are also written
 * to the preferences here; the three switches are just passed on.
 */
export type NotificationSettings = {
  emailDigestEnabled: boolean;
  showOfferedServicesOpportunities: boolean;
  newOpportunityPushEnabled: boolean;
  notificationRadius: number;
  subscribedVendorTypes: string[];
  filteredVendorTypes: string[];
};

export async function refreshUserNotificationSettings(): Promise<NotificationSettings> {
  const userId = UserStoreAccessors.getConnectedUserId();
  // Rejects with an empty object, so a caller finds no message in it.
  if (!userId) throw {};
  const response = await UserService.getUserNotificationSettings(userId);
  const settings = toCamelCaseKeys<NotificationSettings>(response.notification_settings);

  // The filtered lists are used for both the preferences and the result, so the two agree.
  const subscribedVendorTypes = knownTypes(settings.subscribedVendorTypes);
  const filteredVendorTypes = knownTypes(settings.filteredVendorTypes);
  // One action for the three changes, so that MobX observers react once and don't see new types
  // with an old radius.
  runInAction(() => {
    PreferencesController.updateCheckedVendorTypes(subscribedVendorTypes);
    PreferencesController.updateFilteredVendorTypes(filteredVendorTypes);
    PreferencesController.updateNotificationRadius(settings.notificationRadius);
  });
  // Comes after the action, so that listeners find the new values in the preferences. The refresh
  // doesn't wait for them.
  void AppEventBus.asyncEmit(EVENT.SETTINGS._USER_NOTIFICATIONS_HAVE_BEEN_REFRESHED);

  return {
    emailDigestEnabled: settings.emailDigestEnabled,
    showOfferedServicesOpportunities: settings.showOfferedServicesOpportunities,
    newOpportunityPushEnabled: settings.newOpportunityPushEnabled,
    subscribedVendorTypes,
    filteredVendorTypes,
    notificationRadius: settings.notificationRadius,
  };
}

/** Changes the settings on the device at once, even if the request fails. */
export async function updateUserNotificationSettings(settings: Partial<NotificationSettings>) {
  const {subscribedVendorTypes, filteredVendorTypes, notificationRadius} = settings;
  // An empty list is truthy and therefore clears the selection, while a missing one leaves it
  // alone. The copy keeps the preferences from sharing the caller's array.
  if (subscribedVendorTypes) PreferencesController.updateCheckedVendorTypes([...subscribedVendorTypes]);
  if (filteredVendorTypes) PreferencesController.updateFilteredVendorTypes([...filteredVendorTypes]);
  if (notificationRadius) PreferencesController.updateNotificationRadius(notificationRadius);

  // Settings that the caller left out are passed as undefined.
  return UserService.updateUserNotificationSettings(ownId(), {
    email_digest_enabled: settings.emailDigestEnabled,
    new_opportunity_push_enabled: settings.newOpportunityPushEnabled,
    notification_radius: notificationRadius,
    show_offered_services_opportunities: settings.showOfferedServicesOpportunities,
    subscribed_vendor_types: subscribedVendorTypes,
    filtered_vendor_types: filteredVendorTypes,
  });
}

/**
 * If 'a' is a key of the map and 'b' isn't, ['a', 'b'] gives ['a'] and logs 'b'. A missing list
 * counts as empty.
 */
function knownTypes(types: string[] = []) {
  return types.filter(type => {
    if (type in EXTENDED_CREATIVE_TYPES_MAP) return true;
    Log.log('vendor type unknown ', type);
    return false;
  });
}

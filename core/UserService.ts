/*
 * Turns each operation on a member, a device or a notification into one request through `api` and
 * hands back its promise, so a failed request reaches the caller as a rejection. Most paths about
 * a member are built with `user`, some with a prefix such as `m/` or `network/`, while the device
 * and notification calls under `m/` carry no user id. No state is kept here and responses are
 * passed on as they come, so callers do their own caching and checks of the content.
 */
import {IS_ANDROID} from '@/platform/device';
import {api} from './api';
import {DeviceInfoController} from './DeviceInfoController';
import {Globals} from './Globals';
import {Log} from './Log';
import {pathSegment} from './pathSegment';

/**
 * Has no leading slash, because `api` puts "/api/v2/" in front. The id is checked while the path
 * is built, so an invalid one rejects before any request is sent.
 */
const user = (userId: string) => `users/${pathSegment(userId)}`;

const deviceType = () => (IS_ANDROID ? 'android' : 'ios');

/**
 * Apple's sandbox and production push services don't accept each other's device tokens, so a debug
 * build on iOS has to report a different platform. Android is tested first, so the debug flag has
 * no effect there.
 */
function pushPlatform() {
  if (IS_ANDROID) return 'GCM';
  return Globals.IS_DEBUG ? 'APNS_SANDBOX' : 'APNS';
}

/** Every method is async, so that it rejects instead of throwing if an id is invalid. */
export const UserService = {
  createOrUpdateUser: async (params: object) => api.post('contact/', params),
  // This path begins with the singular `user/`, so the `user` helper, which gives `users/`, can't
  // be used. At most the first match is requested: page 1 with one entry per page.
  getUserDetails: async (userId: string, text: string) =>
    api.get(`user/${pathSegment(userId)}/contacts`, {text, perPage: 1, page: 1}),
  getFullUserData: async (userId: string) => api.get(user(userId), {}),
  getUserDetailsById: async (userId: string) => api.get(`m/${user(userId)}`, {}),
  updateUserProfile: async (userId: string, params: object) => api.put(`m/${user(userId)}`, params),
  unlockUser: async (userId: string) => api.put(`network/${user(userId)}/onboarding/steps/unlock`, {}),
  heyMobileHandshake: async (userId: string) =>
    api.get(`m/${user(userId)}/hey_mobile_app`, {device_type: deviceType()}),

  getUserNotificationSettings: async (userId: string) => api.get(`${user(userId)}/notification_settings`),
  updateUserNotificationSettings: async (userId: string, params: object) =>
    api.put(`${user(userId)}/notification_settings`, params),
  getUserPushNotificationSettings: async (userId: string) => api.get(`${user(userId)}/push_notification_settings`),
  // The parameters in snake case double as field names of the request body through the shorthand
  // below, so renaming one changes what the server receives.
  updateUserPushNotificationSettings: async (userId: string, push_notification_group: string, activate: boolean) =>
    api.put(`${user(userId)}/push_notification_settings`, {push_notification_group, activate}),

  async sendDeviceToken(userId: string, params: object) {
    Log.log('sendDeviceToken');
    return api.post(`${user(userId)}/devices`, params);
  },
  // The token is a segment of the path too, so it goes through `pathSegment` like the user id.
  async sendDeviceTokenRemoval(userId: string, deviceToken: string, params: object) {
    Log.log('delete device token in server');
    return api.delete(`${user(userId)}/devices/${pathSegment(deviceToken)}`, params);
  },
  async trackIterablePushOpened(userId: string, campaign_id: unknown, message_id: unknown) {
    Log.log('trackIterablePushOpened');
    return api.post(`${user(userId)}/track_iterable_push_opened`, {campaign_id, message_id});
  },
  getDeviceSettings: async (device_token: string) => api.get('m/device/settings', {device_token}),
  // The flag is sent as it is: true asks for notifications to be off. The rest describes the
  // installed app and is read anew at each call.
  togglePushNotifications: async (device_token: string, disable_notifications: boolean) =>
    api.put('m/device/notifications/toggle', {
      device_token,
      disable_notifications,
      device_type: deviceType(),
      app_version: DeviceInfoController.getVersionWrapper(),
      push_platform: pushPlatform(),
      application_name: DeviceInfoController.getBundleIdWrapper(),
    }),
  deviceIsAlive: async (params: object) => api.put('m/device/alive', params),

  // Null becomes undefined because `addQueryParams` leaves out only undefined and would print null
  // as the text "null". With `??` a page or limit of 0 is still sent, whereas `||` also drops an
  // empty id or date.
  getMobileNotifications: async (
    lastKnownNotificationId?: string | null,
    lastKnownDate?: string | null,
    page?: number | null,
    limit?: number | null,
  ) =>
    api.get('m/notifications', {
      page: page ?? undefined,
      limit: limit ?? undefined,
      lastKnownNotificationId: lastKnownNotificationId || undefined,
      lastKnownDate: lastKnownDate || undefined,
    }),
  // The list of types is loaded at the first call, and later calls reuse the loaded module. If
  // loading fails, the method rejects without a request.
  async getNotificationsCount() {
    const {SUPPORTED_NOTIFICATION_TYPE_CDS: supported_type_cds} = await import(
      '@/constants/DomainConstants/SUPPORTED_NOTIFICATION_TYPE_CDS'
    );
    return api.get('m/account/notifications/count', {supported_type_cds});
  },
  setNotificationSeenStatus: async (id: string, seen: boolean) =>
    api.put(`m/notifications/${pathSegment(id)}/seen_status`, {new_status: seen ? 'seen' : 'unseen'}),
  markAllNotificationsAsSeen: async () => api.put('m/notifications/seen', {}),

  getUnacceptedTOSData: async (userId: string) => api.get(`${user(userId)}/unaccepted_tos`),
  acceptTos: async (userId: string) => api.put(`${user(userId)}/accept_terms_of_service`),

  // The dates come before the user id here. All three are strings, so the compiler doesn't notice
  // swapped arguments.
  getQNEventsForDate: async (date: string, end_date: string, userId: string) =>
    api.get(`${user(userId)}/calendar_events`, {date, end_date}),
  getSessionConfigTypes: async (userId: string) =>
    api.get(`${user(userId)}/session_configs`, {ignore_day_availabilities: true}),
  getAECalLink: async (userId: string) => api.get(`${user(userId)}/ae_calendly_link`, {}),

  getAllEmailSignatures: async () => api.get('users/templates/email/signatures', {}),
  // The type argument only informs the compiler. At run time `api` checks just that the response
  // is an object, which an array is too.
  getRecentFiles: async (userId: string, file_type: string, limit: number) =>
    api.get<Record<string, unknown>[]>(`${user(userId)}/recent_sent_files`, {file_type, limit}),
  getDefaultCampaign: async (user_id: string) => api.get('referrals/campaign_details', {user_id}),
  sendDesktopEmail: async (userId: string) => api.post(`m/${user(userId)}/view_desktop_email`),

  updateUiPersistence: async (userId: string, params: {key: string; value: unknown}) =>
    api.put(`${user(userId)}/ui_persistence`, params),
  getSetupGuideStepsCompletionStatus: async (userId: string, params: object) =>
    api.get(`m/${user(userId)}/setup_guide/steps/status`, params),
  setOnboardingQuizData: async (tags: unknown, userId: string) => api.put(`${user(userId)}/user_tags`, {tags}),
};

import {FORGET_SESSION, forgetWordsOf} from '@/bridge/FORGET_SESSION';
import {forgetWordsLater} from '@/bridge/wordsLeft';
import {FinanceAuthController} from '@/controllers/Finance/FinanceAuthController';
import {forgetDraftsAside, setDraftsAside} from '@/controllers/Letters/draftsAside';
import {setHoursAside} from '@/controllers/TimeTracker/hoursAside';
import {AuthController} from '@/core/AuthController';
import {AuthService} from '@/core/AuthService';
import {attempt} from '@/core/attempt';
import {GraphQLClient} from '@/core/GraphQLClient';
import {IntercomController} from '@/core/IntercomController';
import {PersistenceController} from '@/core/PersistenceController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {StoredSession} from '@/core/StoredSession';
import {UserController} from '@/model/controllers/UserController';
import {persistentPage} from '@/platform/persistentWebView';
import {rootStore} from '@/stores/rootStore';
import {PushNotificationsController} from '../PushNotifications/PushNotificationsController';

const MOST_MS_FOR_A_SERVICE = 3000;

export const getUserEmail = UserController.getUserEmail;
export const deleteSession = AuthService.logoutWithNative;
export const removeDeviceToken = () => PushNotificationsController.deleteDeviceToken();
export function destroyWebView(isSessionError: boolean, memberId: string) {
  persistentPage.destroy(isSessionError ? FORGET_SESSION : FORGET_SESSION + forgetWordsOf(memberId));
  if (!isSessionError) void forgetWordsLater(memberId);
}
export const resetBadge = PushNotificationsController.resetAppBadgeValue;

/** A phone may lose the key to the credentials. The stores still know whose they were. */
export const getMemberId = () => StoredSession.getUserId().catch(() => rootStore.userStore.id ?? '');

/** What is not sent or saved yet goes with a member who leaves, and waits for one whose session the server has ended. */
export async function keepUnfinished(isSessionError: boolean) {
  const memberId = await getMemberId();
  if (!memberId) return; // nobody could have it back
  if (!isSessionError) return forgetDraftsAside(memberId);
  setHoursAside();
  setDraftsAside(memberId);
}

/** The keys of the outside services belong to the app, not to the member, so they survive the wipe. */
async function wipeStorage() {
  const {isSet, _keys} = rootStore.apiKeyStore;
  await PersistenceController.deleteAll();
  if (isSet) rootStore.apiKeyStore.setApiKeys(_keys);
}

/** Clears what a session left on the device. No step that fails keeps the credentials, the last, from going. */
export async function clearTraces() {
  if (await AuthController.isReplaced()) return AuthController.dropLogin();
  await attempt('Leaving the push service', PushNotificationsController.removeAllPermissions, MOST_MS_FOR_A_SERVICE);
  await attempt('Wiping the storage', wipeStorage);
  resetBadge();
  await attempt('Clearing the connected user', () => UserController.clearConnectedUser());
  await attempt('Leaving the support chat', () => IntercomController.instance.resetUser(), MOST_MS_FOR_A_SERVICE);
  GraphQLClient.cleanup();
  await attempt('Leaving the bank', FinanceAuthController.logout, MOST_MS_FOR_A_SERVICE);
  await AuthController.clearUserAuthDetails('removeAllData');
  QNAnalyticsController.resetAnalytics();
}

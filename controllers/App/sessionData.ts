import {clearUnsavedTextScript, FORGET_SESSION} from '@/bridge/FORGET_SESSION';
import {clearUnsavedTextLater} from '@/bridge/unsavedText';
import {clearStashedDrafts, stashDrafts} from '@/controllers/Emails/stashedDrafts';
import {FinanceAuthController} from '@/controllers/Finance/FinanceAuthController';
import {stashHours} from '@/controllers/TimeTracker/stashedHours';
import {AuthController} from '@/core/AuthController';
import {AuthService} from '@/core/AuthService';
import {GraphQLClient} from '@/core/GraphQLClient';
import {IntercomController} from '@/core/IntercomController';
import {PersistenceController} from '@/core/PersistenceController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {StoredSession} from '@/core/StoredSession';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {persistentPage} from '@/platform/persistentWebView';
import {rootStore} from '@/stores/rootStore';
import {PushNotificationsController} from '../PushNotifications/PushNotificationsController';

const SERVICE_TIMEOUT_MS = 3000;

export const getUserEmail = UserController.getUserEmail;
export const deleteSession = AuthService.logoutWithNative;
export const removeDeviceToken = () => PushNotificationsController.deleteDeviceToken();
export function destroyWebView(isSessionError: boolean, memberId: string) {
  persistentPage.destroy(isSessionError ? FORGET_SESSION : FORGET_SESSION + clearUnsavedTextScript(memberId));
  if (!isSessionError) void clearUnsavedTextLater(memberId);
}
export const resetBadge = PushNotificationsController.resetAppBadgeValue;

/** A phone may lose the key that decrypts the credentials. The stores still have the member's id then. */
export const getMemberId = () => StoredSession.getUserId().catch(() => rootStore.userStore.id ?? '');

/** If the server has ended the session, the member gets their unsaved work back at the next login. */
export async function keepUnfinished(isSessionError: boolean) {
  const memberId = await getMemberId();
  if (!memberId) return; // without an id, the data can't be given back to its member
  if (!isSessionError) return clearStashedDrafts(memberId);
  stashHours();
  stashDrafts(memberId);
}

/** The API keys of other services belong to the app, not to the member, so they are kept. */
async function wipeStorage() {
  const {isSet, _keys} = rootStore.apiKeyStore;
  await PersistenceController.deleteAll();
  if (isSet) rootStore.apiKeyStore.setApiKeys(_keys);
}

/** The credentials are deleted even if an earlier step fails. */
export async function clearSessionData() {
  if (await AuthController.isReplaced()) return AuthController.dropLogin();
  await tryAndLog('Leaving the push service', PushNotificationsController.removeAllPermissions, SERVICE_TIMEOUT_MS);
  await tryAndLog('Wiping the storage', wipeStorage);
  resetBadge();
  await tryAndLog('Clearing the connected user', () => UserController.clearConnectedUser());
  await tryAndLog('Leaving the support chat', () => IntercomController.instance.resetUser(), SERVICE_TIMEOUT_MS);
  GraphQLClient.cleanup();
  await tryAndLog('Leaving the bank', FinanceAuthController.logout, SERVICE_TIMEOUT_MS);
  await AuthController.clearUserAuthDetails('removeAllData');
  QNAnalyticsController.resetAnalytics();
}

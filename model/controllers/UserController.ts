/*
 * Offers the app one object for everything that concerns the signed-in member. Many of its
 * functions come from the modules in ./user and are passed on unchanged; the ones written here are
 * thin. They read the member through UserStoreAccessors, which gives the entity or, until that is
 * loaded, the user store, and they call UserService with ownId(). Results that other screens share
 * become entities in the NonRealm managers.
 */
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {AsyncUtils} from '@/core/AsyncUtils';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {UserService} from '@/core/UserService';
import {withInstance} from '@/core/withInstance';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {NonRealmUserManager, type SavedPlace} from '@/model/entities/NonRealmUserManager';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {rootStore} from '@/stores/rootStore';
import {UserStoreAccessors} from './UserStoreAccessors';
import type {ConnectedUser} from './user/ConnectedUser';
import {createOrUpdateUser, getUserDetails, getUsersByKey, organiseUserFieldsBeforePost} from './user/contacts';
import {didRunOnce} from './user/didRunOnce';
import {nextStepLogin} from './user/nextStep';
import {refreshUserNotificationSettings, updateUserNotificationSettings} from './user/notificationSettings';
import {onAppLoaded} from './user/onAppLoaded';
import {ownId} from './user/ownId';
import {getAllEmailSignatures, getShareLink, getUserShareLink, pipelineViewLoaded} from './user/pipelineViewLoaded';
import {cacheUiPersistence, refreshConnectedUser, refreshUser} from './user/refreshUser';
import {setConnectedUser} from './user/setConnectedUser';
import {setUserDeviceToken} from './user/setUserDeviceToken';
import {acceptTos, handleTOSEvent} from './user/termsOfService';
import {updateUserProfile} from './user/updateUserProfile';

/**
 * Has the keys as they are after toCamelCaseKeys. Nothing checks the response against this type at
 * run time.
 */
export type SessionConfig = {
  enabled: boolean;
  scheduleBehaviourType: string;
  sessionName: string;
  sessionType: string;
  windowType: string;
  sessionColor: string;
  sessionDuration: {unitCount: number; unitType: string};
  sharedMembers?: {firstName?: string; lastName?: string | null}[] | null;
  sessionUrl: string;
};

const {getConnectedUser, getConnectedUserEntity} = UserStoreAccessors;

/**
 * Gives the entity itself, while getNonRealmCachedUser gives its JSON form.
 */
const getCachedUser = (userId?: string | null) => NonRealmUserManager.instance.getById(userId);

export const UserController = withInstance({
  addListeners() {
    AppEventBus.instance.addListener(EVENT.SETTINGS._CHECK_TOS, handleTOSEvent);
  },

  getConnectedUser,
  getConnectedUserID: UserStoreAccessors.getConnectedUserId,
  getConnectedUserEnt: getConnectedUserEntity,

  // The id is checked because getConnectedUser never returns nothing: without a loaded entity it
  // falls back to the user store, whose id can be empty.
  getConnectedCompany() {
    const {id, company} = getConnectedUser();
    return id && company ? NonRealmCompanyManager.instance.getById(company.id) : null;
  },

  isMultiCompany() {
    const {id, isMultiCompany} = getConnectedUser();
    return Boolean(id && isMultiCompany);
  },

  getCachedUser,
  getMyCachedUser: () => getCachedUser(UserStoreAccessors.getConnectedUserId()),
  // In a mobx observer, this also tracks memberRecords, so the reader runs again when the entity
  // is replaced.
  getConnectedUserProperty: (name: keyof ReturnType<typeof getConnectedUser>) => getConnectedUser()[name],
  getNonRealmCachedUser: (userId?: string | null) => getCachedUser(userId)?.toJsonForm() ?? null,

  setUser(user?: ConnectedUser | null) {
    rootStore.userStore.setUser(user);
  },

  setConnectedUser,
  // Sets nothing but the id. Until an entity with this id is registered, getConnectedUser returns
  // the store.
  setConnectedUserMinimal: (userId: string) => rootStore.userStore.setId(userId),

  async clearConnectedUser() {
    // Without an argument, this signs the member out. If it rejects, didRunOnce isn't called and
    // the caller gets the error.
    await setConnectedUser();
    await didRunOnce();
  },

  refreshUser,
  refreshConnectedUser,
  cacheUiPersistence,

  onAppLoaded,
  didRunOnce,
  nextStepLogin,

  // Ignores the id and loads nothing; it is async only in its form, so callers can await it.
  async initCurrentUser(_userId?: string) {
    return rootStore.userStore;
  },

  _handleTOSEvent: handleTOSEvent,
  acceptTos,

  refreshUserNotificationSettings,
  updateUserNotificationSettings,
  setUserDeviceToken,

  isContactsPermissionLegitToAsk: () => false,

  getAllEmailSignatures,
  getUserShareLink,
  getShareLink,
  pipelineViewLoaded,

  // Passes undefined if the member's entity isn't loaded, because the user store is no substitute
  // here.
  setEmailSignatures(signatures: RawRecord[]) {
    NonRealmUserManager.instance.setEmailSignatures(getConnectedUserEntity(), signatures);
  },

  /** Null if they can't be loaded. */
  async getSessionConfigs() {
    // An exception from ownId or from the conversion ends in null as well.
    try {
      const response = await UserService.getSessionConfigTypes(ownId());
      return toCamelCaseKeys<SessionConfig[]>(response.session_configs);
    } catch {
      return null;
    }
  },

  /** The email address of the last login. */
  getUserEmail: () => AsyncUtils.getByKey(ASYNC_STORAGE._USER_EMAIL, ''),
  setUserEmail: (email: string) => AsyncUtils.setByKey(ASYNC_STORAGE._USER_EMAIL, email),

  updateUserProfile,
  createOrUpdateUser,
  organiseUserFieldsBeforePost,
  getUsersByKey,
  getUserDetails,

  // Works on the given user, who need not be the signed-in member.
  updateUserLocation(user: NonRealmUser, place: SavedPlace) {
    NonRealmUserManager.instance.setUserLocation(user, place);
  },

  async getRecentFiles(fileType: string, limit: number) {
    const response = await UserService.getRecentFiles(ownId(), fileType, limit);
    // A missing or empty response gives an empty list without calling the manager. Errors reach
    // the caller, unlike in getSessionConfigs.
    return response?.length ? NonRealmWorkspaceFileManager.instance.createOrUpdateEntitiesNew(response) : [];
  },

  getSetupGuideStepsCompletionStatus: (steps: string[]) =>
    UserService.getSetupGuideStepsCompletionStatus(ownId(), {steps}),
});

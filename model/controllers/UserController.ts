import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AsyncUtils} from '@/core/AsyncUtils';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {UserService} from '@/core/UserService';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {NonRealmUserManager, type SavedPlace} from '@/model/entities/NonRealmUserManager';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {rootStore} from '@/stores/rootStore';
import {BaseController} from './BaseController';
import {UserStoreAccessors} from './UserStoreAccessors';
import type {ConnectedUser} from './user/ConnectedUser';
import {createOrUpdateUser, getUserDetails, getUsersByKey, organiseUserFieldsBeforePost} from './user/contacts';
import {didRunOnce} from './user/didRunOnce';
import {nextStepLogin} from './user/nextStep';
import {refreshUserNotificationSettings, updateUserNotificationSettings} from './user/notificationSettings';
import {onAppLoaded} from './user/onAppLoaded';
import {ownId} from './user/ownId';
import {getAllEmailSignatures, getUserShareLink, pipelineViewLoaded} from './user/pipelineViewLoaded';
import {cacheUiPersistence, refreshConnectedUser, refreshUser} from './user/refreshUser';
import {setConnectedUser} from './user/setConnectedUser';
import {setUserDeviceToken} from './user/setUserDeviceToken';
import {acceptTos, handleTOSEvent} from './user/termsOfService';
import {updateUserProfile} from './user/updateUserProfile';

export type SessionConfig = {
  enabled: boolean;
  scheduleBehaviourType: string;
  sessionName: string;
  sessionType: string;
  windowType: string;
  sessionColor: string;
  sessionDuration: {unitCount: number; unitType: string};
  sharedMembers: unknown[];
  sessionUrl: string;
};

/** The signed-in member: who it is, their record, their settings and contacts. */
export class UserController extends BaseController {
  static readonly instance = new UserController();

  addListeners() {
    this.addListener(EVENT.SETTINGS._CHECK_TOS, this._handleTOSEvent);
  }

  getConnectedUser = UserStoreAccessors.getConnectedUser;
  getConnectedUserID = UserStoreAccessors.getConnectedUserId;
  getConnectedUserEnt = UserStoreAccessors.getConnectedUserEntity;

  getConnectedCompany() {
    const {id, company} = this.getConnectedUser();
    return id && company ? NonRealmCompanyManager.instance.getById(company.id) : null;
  }

  isMultiCompany() {
    const {id, isMultiCompany} = this.getConnectedUser();
    return Boolean(id && isMultiCompany);
  }

  static getCachedUser(userId?: string | null) {
    return NonRealmUserManager.instance.getById(userId);
  }

  static getNonRealmCachedUser(userId?: string | null) {
    return UserController.getCachedUser(userId)?.toJsonForm() ?? null;
  }

  setUser(user?: ConnectedUser | null) {
    rootStore.userStore.setUser(user);
  }

  setConnectedUser = setConnectedUser;

  async clearConnectedUser() {
    await setConnectedUser();
    await didRunOnce();
  }

  refreshUser = refreshUser;
  refreshConnectedUser = refreshConnectedUser;
  cacheUiPersistence = cacheUiPersistence;

  onAppLoaded = onAppLoaded;
  didRunOnce = didRunOnce;
  nextStepLogin = nextStepLogin;

  async initCurrentUser(_userId?: string) {
    return rootStore.userStore;
  }

  _handleTOSEvent = handleTOSEvent;
  acceptTos = acceptTos;

  refreshUserNotificationSettings = refreshUserNotificationSettings;
  updateUserNotificationSettings = updateUserNotificationSettings;
  setUserDeviceToken = setUserDeviceToken;

  getAllEmailSignatures = getAllEmailSignatures;
  getUserShareLink = getUserShareLink;
  pipelineViewLoaded = pipelineViewLoaded;

  setEmailSignatures(signatures: RawRecord[]) {
    NonRealmUserManager.instance.setEmailSignatures(this.getConnectedUserEnt(), signatures);
  }

  /** The kinds of session that clients can book; null when they cannot be had. */
  async getSessionConfigs() {
    try {
      const answer = await UserService.getSessionConfigTypes(ownId());
      return toCamelCaseKeys<SessionConfig[]>(answer.session_configs);
    } catch {
      return null;
    }
  }

  /** The e-mail of the last login. */
  static getUserEmail() {
    return AsyncUtils.getByKey(ASYNC_STORAGE._USER_EMAIL, '');
  }

  static setUserEmail(email: string) {
    return AsyncUtils.setByKey(ASYNC_STORAGE._USER_EMAIL, email);
  }

  static updateUserProfile = updateUserProfile;
  static createOrUpdateUser = createOrUpdateUser;
  static organiseUserFieldsBeforePost = organiseUserFieldsBeforePost;
  static getUsersByKey = getUsersByKey;
  static getUserDetails = getUserDetails;

  static updateUserLocation(user: NonRealmUser, place: SavedPlace) {
    NonRealmUserManager.instance.setUserLocation(user, place);
  }

  static async getRecentFiles(fileType: string, limit: number) {
    const answer = await UserService.getRecentFiles(ownId(), fileType, limit);
    return answer?.length ? NonRealmWorkspaceFileManager.instance.createOrUpdateEntitiesNew(answer) : [];
  }

  static getSetupGuideStepsCompletionStatus(steps: string[]) {
    return UserService.getSetupGuideStepsCompletionStatus(ownId(), {steps});
  }
}

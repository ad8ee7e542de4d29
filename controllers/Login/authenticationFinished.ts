import {openPageSession} from '@/bridge/pageSession';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {AuthController} from '@/core/AuthController';
import type {LoginResponse} from '@/core/AuthService';
import {FullStoryHelper} from '@/core/FullStoryHelper';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {rootStore} from '@/stores/rootStore';
import {isAddSecurityNumberSession} from './isAddSecurityNumberSession';
import {trackLogin, trackRegistration} from './loginAnalytics';
import {FETCH_ERROR, USER_IS_CLIENT} from './loginFailure';
import {onLoginFinished} from './onLoginFinished';

type AuthenticationMode = 'login' | 'register';

/** The password was right: what fails from here on is the data, and the member is told so. */
async function fetching<Result>(request: Promise<Result>) {
  try {
    return await request;
  } catch (failure) {
    throw {...(failure as object), errorType: FETCH_ERROR};
  }
}

/** Makes the owner of an accepted login the connected member. Rejects at the first step that fails, and reports nothing. */
export async function authenticationFinished(
  record: LoginResponse,
  mode: AuthenticationMode,
  source: string,
  page?: string,
) {
  if (record.is_fullstory_record_enabled === true) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'restart_full_story_after_auth', {
      page,
    });
    void FullStoryHelper.restartFullStory();
  }
  if (record.system_user_type !== 'vendor') throw {errorType: USER_IS_CLIENT};
  rootStore.loginStore.acceptLogin();
  await AuthController.keepLogin();

  const isSignedInAlready = isAddSecurityNumberSession();
  if (isSignedInAlready) {
    // The cookie of the pages has to end with the new session. The record would lead to the member's main business.
    await tryAndLog('The session of the pages', openPageSession);
  } else {
    const entity = NonRealmUserManager.instance.createOrUpdateEntityNew(undefined, record);
    if (!entity) throw {errorType: FETCH_ERROR};
    UserController.setUser(entity);
  }

  const user = await fetching(UserController.refreshConnectedUser(isSignedInAlready));
  await UserController.setConnectedUser(user);
  CompanyController.setConnectedCompany(user.companyId ?? null);
  if (mode === 'login') trackLogin(source);
  else trackRegistration(source, user, page);

  await fetching(UserController.refreshUserNotificationSettings());
  await fetching(
    CompanyController.updateCompanyAndReactToChanges(UserController.getConnectedUser(), 'authenticationFinished'),
  );
  if (mode === 'login') onLoginFinished({email: UserController.getConnectedUser().email ?? '', isAskForPush: true});
}

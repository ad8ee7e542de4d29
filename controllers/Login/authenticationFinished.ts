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

/** Marks a failed request with `FETCH_ERROR`. The password was right, so the error message must not blame it. */
async function fetching<Result>(request: Promise<Result>) {
  try {
    return await request;
  } catch (failure) {
    throw {...(failure as object), errorType: FETCH_ERROR};
  }
}

/** Rejects at the first step that fails, and shows no error message. */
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
    // In a browser, connects the cookie of the web pages with the new session, so that a logout ends both. The login's
    // record is not used here: it would switch the member to their main company.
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

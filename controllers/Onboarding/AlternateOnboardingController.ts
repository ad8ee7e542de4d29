/*
 * Creates accounts from the sign-up form or through a social provider, and prepares the data that
 * the steps after it use. Both ways open a cover over the form and end in `createUser`, which
 * registers the member, updates the onboarding store and finishes the setup. The cover travels as
 * a promise, so the registration doesn't wait for it, and whoever closes it can first wait until
 * it is open. Failures end in an alert and the result false; only a cancelled social sign-in stays
 * silent. Throughout, `isCreatingUser` in the store tells whether an attempt is running.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {SIGN_UP_COVER} from '@/constants/SIGN_UP_COVER';
import {LoginController} from '@/controllers/Login/LoginController';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {SocialLogin} from '@/controllers/Login/SocialLogin';
import {AuthController} from '@/core/AuthController';
import type {LoginResponse} from '@/core/AuthService';
import {FraudController} from '@/core/FraudController';
import {getGonConfig} from '@/core/getGonConfig';
import {isCancelled} from '@/core/isCancelled';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorDetails} from '@/core/RequestError';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {withInstance} from '@/core/withInstance';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';
import {screenLayout} from '@/navigation/screenLayout';
import {IS_ANDROID} from '@/platform/device';
import {showAlert} from '@/platform/dialogs';
import type {AlertButton} from '@/platform/dialogs/types';
import type {SocialProvider} from '@/platform/integrations/socialSignIn';
import {notifications} from '@/platform/notifications';
import {rootStore} from '@/stores/rootStore';
import {finishCreateUser} from './finishCreateUser';
import {keepIntent} from './getIntent';
import {onboardingTemplateIds} from './onboardingTemplateIds';
import {openFirstDocument} from './openFirstDocument';
import {type NewMember, registrationOf} from './registrationOf';
import {signUpDraft} from './signUpDraft';
import type {Opening} from './testFile';

/**
 * Wait between dismissing the cover and showing the alert that offers the login.
 */
const MS_UNTIL_COVER_IS_GONE = 400;
const {_ACTION, _SUCCESS, _ERROR} = ANALYTICS_EVENT_NAMES;
const track = (kind: string, action: string, properties: Record<string, unknown> = {}) =>
  QNAnalyticsController.newTrackWithProperties(kind, action, properties);

/**
 * A function rather than a constant, so the store is looked up at each use and not when this
 * module loads.
 */
const store = () => rootStore.alternateOnboardingStore;
const setCreating = (isCreatingUser: boolean) => store().setAlternateOnboardingData({isCreatingUser});

const showErrorMessage = () => showAlert('Sign-up issue', 'Please try again or contact Support.', [{text: 'GOT IT'}]);

const showAlreadyRegistered = (...buttons: AlertButton[]) =>
  showAlert('That email address is already registered', '\nYay, you already have an account with that email.', buttons);

/** Covers the sign-up form while the account is being created. Resolves with false if the cover can't be opened. */
async function showCreateUserLoader(parentComponentId: string) {
  // If the permission can't be read, null makes `canAsk` false, and the sign-up goes on without
  // asking. "denied" allows another question on Android, but not on an iPhone.
  const permission = await notifications.permission().catch(() => null);
  // An iPhone asks for this permission only once.
  const canAsk = permission === 'undetermined' || (permission === 'denied' && IS_ANDROID);
  const passProps = {parentComponentId, askNotificationsPermissions: canAsk};
  const layout = {
    component: {
      ...screenLayout(PublicRoutes.CreatingUserFlow, passProps, {
        layout: {componentBackgroundColor: Colors._TRANSPARENT},
      }),
      id: SIGN_UP_COVER,
    },
  };
  // `tryAndLog` turns a failure into a result instead of an exception, so the cover's promise can
  // be awaited without its own error handling.
  return (await tryAndLog('The cover of a sign-up', () => NavigationAdapter.showOverlay(layout))) === true;
}

async function closeCover(cover: Promise<boolean>) {
  // The overlay may still be opening. Dismissing it before that has ended could leave it on the
  // screen, above the form and the alerts.
  await cover;
  NavigationAdapter.dismissOverlay(SIGN_UP_COVER);
  setCreating(false);
}

/** Resolves with whether the account was created. */
async function createUser(member: NewMember, componentId: string, cover: Promise<boolean>) {
  try {
    // Has to come before the store is changed below, where the password is emptied.
    const registration = registrationOf(member, store().alternateOnboardingData);
    const record = await AuthController.registerWithParams(registration);
    // Only after the registration has succeeded. A failed attempt keeps the draft, so the member
    // can try again.
    signUpDraft.forget();
    await keepIntent();
    FraudController.trackAction('ACCEPTED_TOS');
    track(_SUCCESS, 'signup_complete');
    const {name: fullName, email} = registration;
    // From here on, the store holds the name and email that were registered, which for a social
    // sign-up come from the provider, and no longer the password.
    store().setAlternateOnboardingData({fullName, email, password: ''});
    AlternateOnboardingController.setCompanyServicesByIndustry();
    await finishCreateUser(record);
    setCreating(false);
    // The first document is opened here only if the cover couldn't be shown. If it is up, this
    // function leaves it open.
    if (!(await cover)) await openFirstDocument(componentId);
    return true;
  } catch (failure) {
    track(_ERROR, 'signup_fail', {error: JSON.stringify(failure)});
    // The cover goes first, since the alert below would otherwise compete with it.
    await closeCover(cover);
    // HTTP 409 means a conflict, here that the email already has an account. The member can go
    // straight to the login with the email filled in.
    if (errorDetails(failure).code === 409) {
      const logIn = () => void LoginNavigation.onLoginClicked({email: member.email ?? ''});
      showAlreadyRegistered({text: 'GOT IT'}, {text: 'Log me in', onPress: logIn});
    } else showErrorMessage();
    return false;
  }
}

function offerLogin(
  userData: LoginResponse,
  params: Parameters<typeof LoginController.handleSocialLogin>[0]['params'],
) {
  const source = `${params.sso_type}Flow`;
  const logIn = async () => {
    LoadingViewController.showLoading();
    // `tryAndLog` doesn't throw, so the loading view is dismissed after a failed login too.
    await tryAndLog('Signing in from the sign-up', () => LoginController.handleSocialLogin({params, source, userData}));
    LoadingViewController.dismissLoading();
  };
  showAlreadyRegistered({text: 'Log me in', onPress: logIn});
}

/** Loads the code of smart files, which the questions of the sign-up don't need. */
const testFile = () => import('./testFile');

export const AlternateOnboardingController = withInstance({
  onboardingTemplateIds,
  getOnboardingTemplate: () => testFile().then(steps => steps.getOnboardingTemplate()),
  updateInvoiceServices: () => testFile().then(steps => steps.updateInvoiceServices()),
  openOnboardingTemplateFile: (opening: Opening) => testFile().then(steps => steps.openOnboardingTemplateFile(opening)),

  /** After a failure, the earlier suggestions stay. */
  async getCompanyServiceList() {
    try {
      const {company_type_to_service_list: companyTypeServiceList} = await getGonConfig();
      if (companyTypeServiceList) store().setAlternateOnboardingData({companyTypeServiceList});
    } catch (error) {
      Log.log('getCompanyServiceList error', error);
    }
  },

  /** The test invoice always has two services. Without suggestions for the industry, their names are empty. */
  setCompanyServicesByIndustry() {
    const {companyTypeServiceList: services, industry} = store().alternateOnboardingData;
    // The lookup goes from the chosen industry to "other" and then to an empty list. Because of
    // `??`, an industry whose list exists but is empty doesn't fall back to "other".
    const suggested = services[industry?.type ?? ''] ?? services.other ?? [];
    const companyServices = suggested.map(({name}) => ({displayName: name, price: ''}));
    // One suggestion gives that service and an empty one. Of five suggestions, the first two go
    // into the invoice, while `companyServices` keeps all five.
    const invoiceServices = [0, 1].map(index => companyServices[index] ?? {displayName: '', price: ''});
    store().setAlternateOnboardingData({companyServices, invoiceServices});
  },

  /** Resolves with whether the account was created, like `alternateSignupWithSSO`. */
  async alternateCreateUser(member: NewMember, componentId: string) {
    setCreating(true);
    // The cover isn't awaited here, so the registration starts while it is still opening.
    return createUser(member, componentId, showCreateUserLoader(componentId));
  },

  async alternateSignupWithSSO(provider: SocialProvider, componentId: string) {
    const type = `${provider}Flow`;
    // Steps count from 1 and the array from 0, so step 1 reads index 0.
    const page = ANALYTICS_PAGES.ONBOARDING.REGISTRATION_STEPS[store().alternateOnboardingData.step - 1];
    track(_ACTION, 'sso_signup', {page, sso_type: type});
    // Already resolved, so the error handling below can await it even if no cover was opened yet.
    let cover = Promise.resolve(false);
    try {
      // Runs before the cover opens, so a member who cancels the provider's dialog is back at the
      // form with nothing to close.
      const params = await SocialLogin.getSocialProviderParams(provider);
      setCreating(true);
      cover = showCreateUserLoader(componentId);
      const response = await SocialLogin.initiateSocialSSOWithServer(params, true);
      // An `_id` means that the server answered with an existing user, so no account is created.
      // Otherwise the response only supplies the email and name for the registration.
      if (response._id) {
        await closeCover(cover);
        await wait(MS_UNTIL_COVER_IS_GONE);
        offerLogin(response, params);
        return false;
      }
      const {email, name} = response as {email?: string; name?: string};
      const {auth_token: ssoToken, id_token: idToken, sso_type: ssoType, photo, apple_id: appleId} = params;
      const member = {email, fullName: name, ssoToken, idToken, ssoType, photo, appleId};
      // `createUser` handles its own failures and reports them as false, so the catch block below
      // doesn't show a second alert for them.
      const isCreated = await createUser(member, componentId, cover);
      if (isCreated) track(_SUCCESS, 'sso_signup', {type});
      return isCreated;
    } catch (failure) {
      // Cancelling is tracked as an action, not as an error, and shows no alert.
      if (isCancelled(failure)) {
        track(_ACTION, 'sso_signup_dismissed', {type});
        return false;
      }
      track(_ERROR, 'sso_signup_fail', {type, error: JSON.stringify(failure)});
      await closeCover(cover);
      showErrorMessage();
      return false;
    }
  },
});

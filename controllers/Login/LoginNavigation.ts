/*
 * Opens the screens around the login: the form, the sheet for resetting a password, the test
 * sending flow and the setup guide. A reset can go round in a circle: the sheet gets `onSubmit`,
 * which calls `sendResetLink`, and after a failure "Try again" opens the sheet anew with the same
 * texts. `AuthController` and the setup guide are imported only on use, which keeps them out of
 * this module's own imports.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {signUpTransitions} from '@/controllers/Onboarding/OnboardingNavigation';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {showAlert} from '@/platform/dialogs';
import {isAddSecurityNumberSession} from './isAddSecurityNumberSession';

export interface ResetRequest {
  email: string;
  recaptchaToken: string;
}

/**
 * A failed request is logged and ends in an alert instead of a rejection. `askAgain` comes from
 * the caller, because only the caller knows the texts of the sheet.
 */
async function sendResetLink({email, recaptchaToken}: ResetRequest, successText: string, askAgain: () => void) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'send_reset_link', {});
  try {
    const {AuthController} = await import('@/core/AuthController');
    await AuthController.sendForgotPasswordWithEmail(email, recaptchaToken);
    await wait(500);
    showAlert('Check your email', `\n${successText}`, [{text: 'OK'}]);
  } catch (failure) {
    Log.log('ERROR while trying to send reset link: ', failure);
    await wait(500);
    showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}, {text: 'Try again', onPress: askAgain}]);
  }
}

export const LoginNavigation = {
  // The top bar is visible only when a member logs in again to add a security number.
  onLoginClicked: ({email}: {email: string}, flow: string = EVENT.LOGIN.FLOW._NORMAL) =>
    openModal({
      name: PublicRoutes.Login,
      passProps: {data: {flow}, defaultEmail: email},
      closeId: Screens.ONBOARDING.LOGIN._CLOSE,
      testID: TestIds.LOGIN_AND_SIGNUP._BACK,
      options: {
        modalPresentationStyle: 'pageSheet',
        layout: {componentBackgroundColor: Colors.WHITE._ONE},
        topBar: {visible: isAddSecurityNumberSession(), drawBehind: false, noBorder: true, animate: true},
      },
    }),

  // Callers may pass `undefined` for any text that should keep its usual wording.
  showResetPassword(
    email: string,
    title = 'Forgot your password?',
    subTitle = "Enter the email associated with your account,\nyou'll get a link to renew your password.",
    ctaText = 'SEND EMAIL WITH LINK',
    successText = 'We sent you an email with instructions for resetting your password.',
  ) {
    // A retry starts with the email that was submitted, not the one the sheet first opened with,
    // so a correction isn't lost. Each submission brings its own `recaptchaToken`, so the old one
    // isn't sent again.
    const onSubmit = (request: ResetRequest) =>
      sendResetLink(request, successText, () =>
        LoginNavigation.showResetPassword(request.email, title, subTitle, ctaText, successText),
      );
    void ActionSheetPresenter.showActionSheetOverlay(
      {screen: PublicRoutes.ResetPassword},
      {email, title, subTitle, ctaText, onSubmit},
    );
  },

  // Pushed onto the given screen, or opened as the first screen of a new modal stack if there is
  // none. The options are the same in both cases.
  async openSendTestFlowScreen(componentId?: string) {
    const options = {...signUpTransitions, statusBar: DESIGN.STATUS_BAR._LIGHT, topBar: {visible: false}};
    const component = {name: PrivateRoutes.SendTestFlow, options};
    if (componentId) await NavigationAdapter.push(componentId, {component});
    else await NavigationAdapter.showModal({stack: {children: [{component}]}});
  },

  /** Imported only now, because the setup guide needs the code of `model/`, which the login form must not load. */
  openSetupGuide: (componentId: string) =>
    import('./openSetupGuide').then(module => module.openSetupGuide(componentId)),
};

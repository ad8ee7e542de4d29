import {useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {LoginSource} from '@/constants/LoginSource';
import {Screens} from '@/constants/Screens';
import {isAddSecurityNumberSession} from '@/controllers/Login/isAddSecurityNumberSession';
import {LoginController} from '@/controllers/Login/LoginController';
import {LoginErrorDialogs} from '@/controllers/Login/LoginErrorDialogs';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {SocialLogin} from '@/controllers/Login/SocialLogin';
import {AppEventBus} from '@/core/AppEventBus';
import {AuthController} from '@/core/AuthController';
import {FirebaseController} from '@/core/FirebaseController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import type {SocialProvider} from '@/platform/services/socialSignIn';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {rootStore} from '@/stores/rootStore';
import type {LoginForm} from './loginForm';

export interface LoginProps {
  componentId: string;
  defaultEmail?: string;
  data?: {flow?: string};
}

const page = 'login';

const flows = {
  google: EVENT.LOGIN.FLOW._GOOGLE,
  facebook: EVENT.LOGIN.FLOW._FACEBOOK,
  apple: EVENT.LOGIN.FLOW._APPLE,
};

const track = (event: string, properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(event, 'login_with_SSO', properties);

/** The provider's word on the member; nothing when there is none to go on with. */
async function askProvider(provider: SocialProvider) {
  try {
    return await SocialLogin.getSocialProviderParams(provider);
  } catch (failure) {
    if ((failure as {isCancelled?: boolean}).isCancelled) {
      track(ANALYTICS_EVENT_NAMES._DISMISS, {type: provider});
      return;
    }
    LoginErrorDialogs.onFailure({type: EVENT.LOGIN_SCREEN._SOCIAL_LOGIN_ERROR, social: provider});
    track(ANALYTICS_EVENT_NAMES._ERROR, {type: provider, step: 'sdk', error: JSON.stringify(failure)});
  }
}

export function useLoginViewController({componentId, data}: LoginProps) {
  const tryNumber = useRef(1);

  const close = () => NavigationAdapter.dismissModal(componentId, 'Login');
  // The answer may push the code screen onto this one, so it stays while a login runs.
  const onClose = () => {
    if (!LoginController.isLoginInProgress()) close();
  };
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: page},
    onClose,
    buttonId => buttonId === Screens.ONBOARDING.LOGIN._CLOSE && onClose(),
  );

  useOnMount(() => {
    const subscription = AppEventBus.instance.addListener(EVENT.LOGIN._ADD_SECURITY_NUMBER_SESSION, async () => {
      close();
      await AppEventBus.asyncEmit(EVENT.BANK_ACCOUNT.SECURITY_PHONE_NUMBER._CONTINUE_WITH_ADD_SECURITY_NUMBER);
      rootStore.sessionStore.setLoginSource(LoginSource._DEFAULT);
    });
    return () => {
      subscription.remove();
      AuthController.dropLogin();
      rootStore.loginStore.setIsLoginInProgress(false);
      rootStore.sessionStore.setLoginSource(LoginSource._DEFAULT);
    };
  });

  return {
    isLoginInProgress: LoginController.isLoginInProgress(),
    isLoginAccepted: rootStore.loginStore.isLoginAccepted,
    isAddSecurityNumberSession: isAddSecurityNumberSession(),

    async onSocialButtonTap(provider: SocialProvider) {
      dismissKeyboard();
      track(ANALYTICS_EVENT_NAMES._ACTION, {type: provider});
      const params = await askProvider(provider);
      if (!params) return;
      await LoginController.handleSocialLogin({params, source: flows[provider]}).catch(() => {});
    },

    onForgot: (email: string) => LoginNavigation.showResetPassword(email),

    async onSubmitPress(params: LoginForm) {
      if (LoginController.isLoginInProgress()) return; // the second of two quick taps
      void wait(200).then(dismissKeyboard);
      const isFirstTime = LoginController.isFirstTimeUser();
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'login', {
        page,
        isFirstTime,
        tryNumber: tryNumber.current,
      });
      FirebaseController.firebaseRecordError(`user is login in for ${isFirstTime ? 'first' : 'second'} time`);
      tryNumber.current += 1;

      const source = data?.flow ?? EVENT.LOGIN.FLOW._NORMAL;
      // The member is told of a failure, and the form stays as it was filled in.
      await LoginController.handleNativeLogin({componentId, params, source}).catch(() => {});
    },
  };
}

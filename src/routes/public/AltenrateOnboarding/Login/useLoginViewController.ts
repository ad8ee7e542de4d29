/*
 * Holds the behaviour of the login page: closing, password login, login by provider, and the way
 * to the password reset. Progress lives in loginStore, which is shared, so the hook reads it on
 * render for its observer component and clears it on unmount. Both login paths load their code on
 * demand and run inside withFailureAlert.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {LoginSource} from '@/constants/LoginSource';
import {Screens} from '@/constants/Screens';
import {isAddSecurityNumberSession} from '@/controllers/Login/isAddSecurityNumberSession';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {withFailureAlert} from '@/controllers/Login/withFailureAlert';
import {AppEventBus} from '@/core/AppEventBus';
import {StoredSession} from '@/core/StoredSession';
import {skipWhileRunning} from '@/core/skipWhileRunning';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {SocialProvider} from '@/platform/integrations/socialSignIn';
import {dismissKeyboard} from '@/platform/keyboard';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import type {LoginForm} from './loginForm';

export interface LoginProps {
  componentId: string;
  defaultEmail?: string;
  data?: {flow?: string};
}

const page = 'login';

/** Loaded after the form has been rendered, so that the member can start to type earlier. */
const loadAttempts = () => import('@/controllers/Login/loginAttempts');

export function useLoginViewController({componentId, data}: LoginProps) {
  const {loginStore, sessionStore} = rootStore;
  // Counts the password attempts of this screen. A ref keeps the number between renders without
  // causing one, and a newly opened screen starts again at 1.
  const tryNumber = useRef(0);
  // useState calls skipWhileRunning once and keeps the function it returns. A new one on each
  // render would not know about a run that is still going on.
  const [once] = useState(skipWhileRunning); // if two sign-in pages were open, one could get the response for the other

  const close = () => NavigationAdapter.dismissModal(componentId, 'Login');
  // The screen can't be closed while a login is running, because the response may open the screen for the security code
  // on top of it.
  const onClose = () => {
    if (!loginStore.isLoginInProgress) close();
  };
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: page},
    onClose,
    buttonId => buttonId === Screens.ONBOARDING.LOGIN._CLOSE && onClose(),
  );

  useOnMount(() => {
    // Uses close and not onClose, which would refuse while the login is still marked as running.
    // The login source is reset only after the awaited event, so its listeners can still see the
    // old one.
    const subscription = AppEventBus.instance.addListener(EVENT.LOGIN._ADD_SECURITY_NUMBER_SESSION, async () => {
      close();
      await AppEventBus.asyncEmit(EVENT.BANK_ACCOUNT.SECURITY_PHONE_NUMBER._CONTINUE_WITH_ADD_SECURITY_NUMBER);
      sessionStore.setLoginSource(LoginSource._DEFAULT);
    });
    // The flag in the shared store must be cleared here. Left at true, it would make the next
    // login screen refuse to close and ignore every submit.
    return () => {
      subscription.remove();
      StoredSession.dropLogin();
      loginStore.setIsLoginInProgress(false);
      sessionStore.setLoginSource(LoginSource._DEFAULT);
    };
  });

  return {
    isLoginInProgress: loginStore.isLoginInProgress,
    isLoginAccepted: loginStore.isLoginAccepted,
    isAddSecurityNumberSession: isAddSecurityNumberSession(),

    onSocialButtonTap: (provider: SocialProvider) =>
      once(async () => {
        dismissKeyboard();
        await withFailureAlert(async () => (await loadAttempts()).logInWithProvider(provider));
      }),

    onForgot: (email: string) => LoginNavigation.showResetPassword(email),

    onSubmitPress: (params: LoginForm) =>
      withFailureAlert(async () => {
        // The import is awaited before the flag is checked, so the check sees the state at the
        // moment the login would start. A tap that is ignored doesn't raise the try number.
        const {logInWithPassword} = await loadAttempts();
        if (loginStore.isLoginInProgress) return; // ignores the second of two quick taps
        tryNumber.current += 1;
        // A flow given by the opener of the screen names the source, and without one the login
        // counts as normal.
        const source = data?.flow ?? EVENT.LOGIN.FLOW._NORMAL;
        await logInWithPassword({componentId, params, source, tryNumber: tryNumber.current});
      }),
  };
}

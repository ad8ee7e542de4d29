/*
 * Runs the second-factor screen: the purpose picks a controller, which sends and checks codes,
 * while this hook keeps the screen's state. On mounting it calls the controller's begin2FA, if
 * there is one. Codes from the field and from the button both go through submitCode, where a
 * refusal that allows another try keeps the screen open and other failures close it.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Screens} from '@/constants/Screens';
import type {TwoFactorPurpose} from '@/controllers/TwoFactor/TwoFactorPurpose';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorDetails} from '@/core/RequestError';
import {tryAndLog} from '@/core/tryAndLog';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {isWholeCode, useCodeEntry} from '@/src/app/Components/fields/useCodeEntry';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {controllerBy2FAPurpose} from './controllerBy2FAPurpose';

export interface TwoFactorAuthProps {
  componentId: string;
  data: {twoFactorPurpose: TwoFactorPurpose};
}

type CodeFailure = {error?: string; is2FAError?: boolean};

/**
 * Uses the message from the error's details if it is a string, and a general sentence otherwise.
 */
function wordsFor(failure: unknown) {
  const {message} = errorDetails(failure);
  return typeof message === 'string' ? message : 'Error, please try again';
}

export function useTwoFactorAuthViewController({componentId, data: {twoFactorPurpose: purpose}}: TwoFactorAuthProps) {
  const controller = controllerBy2FAPurpose[purpose];
  // Starts as true only if there's a begin2FA to wait for: the finance purpose shows the spinner
  // first, a login shows the form at once.
  const [loading, setLoading] = useState(!!controller.begin2FA);
  const [isResending, setResending] = useState(false);
  // A ref changes at once, whereas state would keep its old value until the next render. So a tap
  // on the button right after the sixth digit doesn't submit a second time while the first is
  // running.
  const isSubmitting = useRef(false);
  const {input, code, setCode, error, setError, onCodeChange, refuse, askForCode} = useCodeEntry(submitCode);

  const track = (event: string, action: string, properties = {}) =>
    QNAnalyticsController.newTrackWithProperties(event, action, {purpose, ...properties});

  function close() {
    if (purpose === 'login') NavigationAdapter.pop(componentId);
    else NavigationAdapter.dismissModal(componentId, 'TwoFactorAuth');
  }

  // Android's back button only hides the keyboard here. If it closed the screen, the member could easily lose the code.
  useNavigationScreen(componentId, undefined, undefined, buttonId => {
    // The progress is asked for at the moment of the press, and closing is ignored while a login
    // runs.
    if (buttonId !== Screens.TwoFactorAuth._CLOSE || controller.isLoginInProgress()) return;
    track(ANALYTICS_EVENT_NAMES._ACTION, 'member_2fa_close');
    close();
  });

  useOnMount(() => {
    track(ANALYTICS_EVENT_NAMES._LOAD, 'member_2fa');
    if (controller.begin2FA) {
      void tryAndLog('Starting the second factor', () => controller.begin2FA?.(componentId)).then(() =>
        setLoading(false),
      );
    }
  });

  /** Called when the member types the sixth digit, and when they tap the button. */
  async function submitCode(entered: string) {
    if (isSubmitting.current) return;
    if (!isWholeCode(entered)) {
      askForCode('Please enter a 6 digit code');
      return;
    }
    isSubmitting.current = true;
    dismissKeyboard();
    track(ANALYTICS_EVENT_NAMES._ACTION, 'submit_member_2fa');
    try {
      await controller.onSubmitCode(componentId, entered);
    } catch (failure) {
      const {error: words, is2FAError} = failure as CodeFailure;
      // The refused digits are cleared so that the member can type anew. An error text in the
      // rejection takes precedence over the one from wordsFor.
      if (is2FAError) {
        setCode('');
        refuse(words ?? wordsFor(failure));
      } else {
        close();
      }
    } finally {
      // Also runs after a failure; otherwise a refused code would block all further ones.
      isSubmitting.current = false;
    }
  }

  return {
    loading,
    input,
    code,
    error,
    isResending,
    isLoginInProgress: controller.isLoginInProgress(),
    onCodeChange,
    submit: () => submitCode(code),

    async resend(method: 'sms' | 'call') {
      if (isResending) return;
      setResending(true);
      track(ANALYTICS_EVENT_NAMES._ACTION, 'resend_member_2fa', {method});
      try {
        await controller.sendCode(method);
        setError('');
      } catch (failure) {
        refuse(wordsFor(failure));
      }
      // Reached after a failure too, because the catch block handles it, so the links work again.
      setResending(false);
    },

    onLearnMorePress() {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'learn_more_member_2fa', {});
      void openExternalUrl(URLS._2FA_LEARN_MORE);
    },
  };
}

/*
 * Runs a captcha under a loading view and a time limit, and passes its token to the caller.
 * startRecaptcha refreshes the keys and sets isAsking, which makes renderRecaptcha return the
 * captcha, so the caller must include that result in what it renders. An attempt ends in onVerify
 * or onError, and both call end first.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_UNIQUE_EVENTS} from '@/constants/Analytics/ANALYTICS_UNIQUE_EVENTS';
import {ApiKeys} from '@/core/ApiKeys';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {Captcha} from '@/platform/captcha';
import {showAlert} from '@/platform/dialogs';
import {dismissKeyboard} from '@/platform/keyboard';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** Without a connection, the captcha never responds. */
const MAX_MS = 20_000;
/**
 * Read at each use instead of once, because updateAPIKeys may bring the key only after this module
 * has loaded.
 */
const siteKey = () => ApiKeys.getApiKeysWrapper()?.RECAPTCHA_KEY ?? '';

/** Proves to the server that the request comes from a person. */
export function useRecaptcha({email}: {email: string}) {
  const [isAsking, setAsking] = useState(false);
  // Holds a timer exactly while an attempt is running, so it also serves as the flag for that.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // If the component goes away during an attempt, neither callback will come to remove the loading
  // view, so it is removed here.
  useOnMount(() => () => {
    if (timer.current) LoadingViewController.dismissLoading();
    clearTimeout(timer.current);
  });

  const track = (event: string) =>
    QNAnalyticsController.newTrackWithProperties(event, ANALYTICS_UNIQUE_EVENTS._RECAPTCHA_RESET_PASSWORD, {email});

  const end = () => {
    clearTimeout(timer.current);
    // Clearing the timeout doesn't empty the ref. Without this line, the next attempt would be
    // ignored as a second tap.
    timer.current = undefined;
    setAsking(false);
  };

  const onError = () => {
    end();
    LoadingViewController.dismissLoading();
    track(ANALYTICS_EVENT_NAMES._ERROR);
    showAlert('Oops...', 'An error occurred please try again', [
      {text: 'OK'},
      {text: 'Try again', onPress: startRecaptcha},
    ]);
  };

  async function startRecaptcha() {
    if (timer.current) return; // ignores the second of two quick taps
    dismissKeyboard();
    LoadingViewController.showLoading();
    track(ANALYTICS_EVENT_NAMES._LOAD);
    // The limit spans both the refresh of the keys and the captcha itself.
    timer.current = setTimeout(onError, MAX_MS);
    await ApiKeys.updateAPIKeys();
    // The time limit may have run out during the refresh. onError has then already ended the
    // attempt and shown the alert.
    if (!timer.current) return;
    if (siteKey()) setAsking(true);
    else onError();
  }

  const renderRecaptcha = (onToken: (token: string) => void) => {
    const onVerify = (token: string) => {
      end();
      track(ANALYTICS_EVENT_NAMES._SUCCESS);
      onToken(token);
      // The loading view covers the first 300 ms of what the caller does with the token. As end
      // has emptied the ref, an unmount in that time doesn't dismiss it early.
      void wait(300).then(() => LoadingViewController.dismissLoading());
    };
    return isAsking ? (
      <Captcha siteKey={siteKey()} baseUrl={buildConfiguration.webAppUrl} onVerify={onVerify} onError={onError} />
    ) : null;
  };

  return {startRecaptcha, renderRecaptcha};
}

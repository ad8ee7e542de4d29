import {useLayoutEffect, useState} from 'react';
import {START_FAILED} from '@/constants/START_FAILED';
import {AppController} from '@/controllers/App/AppController';
import {SessionHandshake} from '@/controllers/Login/SessionHandshake';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {Globals} from '@/core/Globals';
import {IntercomController} from '@/core/IntercomController';
import {LocalConfigController} from '@/core/LocalConfigController';
import {StoredSession} from '@/core/StoredSession';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {rootStore} from '@/stores/rootStore';

/** Restores what was kept, asks the server whether the session still holds, and starts the app once. */
export function useSplashScreen(componentId: string) {
  const canShowLogsOnSplash = !Globals.IS_PROD_ENV;
  const [text, setText] = useState('');
  const [tryAgain, setTryAgain] = useState<() => void>();

  useLayoutEffect(() => {
    const subscriptions = [
      AppEventBus.instance.addListener(START_FAILED, failure =>
        // The button goes with its press: two starts side by side would get in each other's way.
        setTryAgain(() => () => {
          setTryAgain(undefined);
          failure.tryAgain();
        }),
      ),
      ...(canShowLogsOnSplash
        ? [AppEventBus.instance.addListener('screen_logger', line => setText(lines => `${lines}\n${line}`))]
        : []),
    ];
    void start(componentId);
    ConnectionController.addListeners();

    return () => {
      for (const subscription of subscriptions) subscription.remove();
      ConnectionController.removeListeners();
      IntercomController.instance.hide();
    };
  }, [componentId, canShowLogsOnSplash]);

  return {text, canShowLogsOnSplash, tryAgain};
}

/** In another tab somebody else may have signed in since the stores were saved. The session on the device decides. */
async function memberOfSession() {
  const {userStore} = rootStore;
  const userId = await StoredSession.getUserId().catch(() => userStore.id);
  if (userStore.id && userStore.id !== userId) {
    await rootStore.logout();
    userStore.setUserId(userId);
  }
  return userStore.id;
}

async function start(componentId: string) {
  await NavigationAdapter.dismissAllModals(componentId, 'Splash screen');
  await rootStore.hydrateStores();

  const onSuccess = () => LocalConfigController.startApp(AppController);
  const onFailure = () => IntercomController.instance.show();
  SessionHandshake.tryToConnectAndHandshake({onSuccess, onFailure}, await memberOfSession());
}

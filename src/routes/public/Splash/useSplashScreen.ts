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

/** Restores the saved stores, asks the server whether the session is still valid, and starts the app. */
export function useSplashScreen(componentId: string) {
  const canShowLogsOnSplash = !Globals.IS_PROD_ENV;
  const [text, setText] = useState('');
  const [tryAgain, setTryAgain] = useState<() => void>();

  useLayoutEffect(() => {
    const subscriptions = [
      AppEventBus.instance.addListener(START_FAILED, failure =>
        // The button disappears when it's tapped. Otherwise the member could start the app twice at the same time.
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

/**
 * Returns the id of the member whose session is stored on the device. In another browser tab, a different member may
 * have signed in since the stores were saved. The stores are then cleared.
 */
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

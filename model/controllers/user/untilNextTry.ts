import {START_FAILED} from '@/constants/START_FAILED';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';

const PAUSE_IN_MS = 10_000;

/** Lets the splash say that the start failed, and waits: for the member, the connection or ten seconds. */
export const untilNextTry = () =>
  new Promise<void>(resolve => {
    const pause = setTimeout(resolve, PAUSE_IN_MS);
    const tryAgain = () => {
      clearTimeout(pause);
      resolve();
    };
    ConnectionController.addConnectionRestoredCallbacks(tryAgain);
    AppEventBus.syncEmit(START_FAILED, {tryAgain});
  });

import {START_FAILED} from '@/constants/START_FAILED';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {wait} from '@/core/wait';

const PAUSE_IN_MS = 10_000;

/** Lets the splash say that the start failed, and waits: for the member, the connection or ten seconds. */
export const untilNextTry = () =>
  Promise.race([
    wait(PAUSE_IN_MS),
    new Promise<void>(tryAgain => {
      ConnectionController.addConnectionRestoredCallbacks(tryAgain);
      AppEventBus.syncEmit(START_FAILED, {tryAgain});
    }),
  ]);

import {START_FAILED} from '@/constants/START_FAILED';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {wait} from '@/core/wait';

const PAUSE_IN_MS = 10_000;

/** Waits for the connection or ten seconds. */
export const untilNextQuietTry = () =>
  Promise.race([wait(PAUSE_IN_MS), new Promise<void>(ConnectionController.addConnectionRestoredCallbacks)]);

/** The same, while the splash says that the start failed, and the member may end the wait. */
export const untilNextTry = () =>
  Promise.race([untilNextQuietTry(), new Promise<void>(tryAgain => AppEventBus.syncEmit(START_FAILED, {tryAgain}))]);

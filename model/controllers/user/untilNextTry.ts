import {START_FAILED} from '@/constants/START_FAILED';
import {AppEventBus} from '@/core/AppEventBus';
import {ConnectionController} from '@/core/ConnectionController';
import {wait} from '@/core/wait';

const PAUSE_IN_MS = 10_000;

/** Waits until the connection is restored, but no longer than ten seconds. */
export const untilNextQuietTry = () =>
  Promise.race([wait(PAUSE_IN_MS), new Promise<void>(ConnectionController.addConnectionRestoredCallbacks)]);

/** Like `untilNextQuietTry`, but the splash screen lets the member try again at once. */
export const untilNextTry = () =>
  Promise.race([untilNextQuietTry(), new Promise<void>(tryAgain => AppEventBus.syncEmit(START_FAILED, {tryAgain}))]);

import {ConnectionController} from '@/core/ConnectionController';
import {createSessionCheck} from '@/core/createSessionCheck';
import {enqueue} from '@/core/enqueue';
import {wait} from '@/core/wait';
import type {Notice} from '@/model/controllers/workspace/messages/Message';
import {appState} from '@/platform/appState';
import {whenActive} from '@/platform/appState/whenActive';

/** Each notice replaces the one before, and a notice with RETRY is visible for six seconds. */
const MS_PER_NOTICE = 7000;

/**
 * Shows the notice about an unsent email once more when the connection is restored. The notice isn't shown if `isUnsent`
 * then returns false, because its RETRY button could send the email a second time.
 */
export function showAgainWhenOnline(notice: Notice, isUnsent: () => boolean) {
  const isMemberHere = createSessionCheck();

  async function show() {
    if (appState.current() !== 'active') {
      await new Promise<void>(whenActive);
      await wait(MS_PER_NOTICE); // other notices that waited for the app are shown first
    }
    if (!isMemberHere() || !isUnsent()) return;
    const stopWaiting = waitForConnection(); // the connection may be lost while the notice is visible
    if (!ConnectionController.hasConnectivity()) return;
    notice.show();
    await wait(MS_PER_NOTICE);
    if (ConnectionController.hasConnectivity()) stopWaiting();
  }

  const waitForConnection = () =>
    ConnectionController.addConnectionRestoredCallbacks(() => enqueue('unsent emails', show));
  waitForConnection();
}

import {ConnectionController} from '@/core/ConnectionController';
import {createSessionCheck} from '@/core/createSessionCheck';
import {enqueue} from '@/core/enqueue';
import {wait} from '@/core/wait';
import type {Notice} from '@/model/controllers/workspace/messages/Message';
import {appState} from '@/platform/appState';
import {whenActive} from '@/platform/appState/whenActive';

/** A little longer than a notice with RETRY stays. The next notice would replace it. */
const MS_PER_NOTICE = 7000;

/**
 * Shows the notice about an unsent email once more when the connection is restored. `isUnsent` is called right before,
 * because the notice's RETRY button could otherwise send the email a second time.
 */
export function showAgainWhenOnline(notice: Notice, isUnsent: () => boolean) {
  const isMemberHere = createSessionCheck();

  async function show() {
    if (appState.current() !== 'active') {
      await new Promise<void>(whenActive);
      await wait(MS_PER_NOTICE); // a notice that waited for the app comes first
    }
    if (!isMemberHere() || !isUnsent()) return;
    const stopWaiting = waitForConnection(); // it may be lost again before the member has seen the notice
    if (!ConnectionController.hasConnectivity()) return;
    notice.show();
    await wait(MS_PER_NOTICE);
    if (ConnectionController.hasConnectivity()) stopWaiting();
  }

  const waitForConnection = () =>
    ConnectionController.addConnectionRestoredCallbacks(() => enqueue('unsent emails', show));
  waitForConnection();
}

/*
 * Follows the type of the device's connection, shows a notice when it is lost, and runs waiting
 * callbacks when it is back. Each report goes through `_handleConnectionInfoChange`, which
 * compares it with the last known type before it stores it. That type, the callbacks and the one
 * subscription are shared by all users of the module.
 */
import {connectivity} from '@/platform/connectivity';
import {DatadogLogger} from './DatadogLogger';
import {Log} from './Log';
import {tryAndLog} from './tryAndLog';
import {withInstance} from './withInstance';

type Notice = {hide(): unknown};
type ShowNotice = () => Promise<Notice> | undefined;

/**
 * Losing one of these shows the notice. `undefined` means that nothing is known yet, so a start
 * without a connection shows it too, but a repeated 'none' doesn't.
 */
const LOSABLE = ['cellular', 'wifi', 'wimax', undefined];

const restoredCallbacks = new Set<() => unknown>();

let owners = 0;
let unsubscribe: (() => void) | undefined;
let noConnectionNotification: Promise<Notice> | undefined;

function onConnectionRestored() {
  const callbacks = [...restoredCallbacks];
  // Cleared before the calls, so a callback that adds itself again waits for the next time and
  // doesn't run in this loop.
  restoredCallbacks.clear();
  for (const callback of callbacks) void tryAndLog('A step that waited for the connection', callback);
}

function hasConnectivity() {
  const {_lastKnownConnectionInfoType: last} = ConnectionController;
  return !!last && last !== 'none';
}

export const ConnectionController = withInstance({
  _lastKnownConnectionInfoType: undefined as string | undefined,

  /** Set at start-up, because the code for notices isn't part of `core/`. */
  showNotice: (() => undefined) as ShowNotice,

  /** The splash screen and the first root overlap. The subscription ends when both have called `removeListeners`. */
  addListeners() {
    owners += 1;
    if (unsubscribe) return;
    unsubscribe = connectivity.subscribe(ConnectionController._handleConnectionInfoChange);
    void connectivity.current().then(ConnectionController._handleConnectionInfoChange);
  },

  removeListeners() {
    // Stays at 0 or above, so a surplus call doesn't cancel a later `addListeners`.
    owners = Math.max(0, owners - 1);
    if (owners) return;
    unsubscribe?.();
    unsubscribe = undefined;
    Log.log('ConnectionController removeListeners', ConnectionController._lastKnownConnectionInfoType);
  },

  hasConnectivity,
  isConnected: hasConnectivity,

  async refreshNetworkStateInfo() {
    // Bypasses the handler, so this neither shows or hides the notice nor runs callbacks.
    ConnectionController._lastKnownConnectionInfoType = await connectivity.current();
  },

  _handleConnectionInfoChange(type: string) {
    Log.log('connection changed', type);
    // Not stored, so 'wifi', 'unknown', 'none' still counts as the loss of 'wifi'.
    if (type === 'unknown') return;

    const last = ConnectionController._lastKnownConnectionInfoType;
    if (type === 'none' && LOSABLE.includes(last)) {
      DatadogLogger.log('MOBILE-4577 no internet connection');
      noConnectionNotification = ConnectionController.showNotice();
    }
    if (type !== 'none' && last === 'none') {
      // The notice may still be opening, so it is hidden once its promise resolves.
      void noConnectionNotification?.then(notice => notice.hide());
      noConnectionNotification = undefined;
    }
    // Must come before the new type is stored, because `hasConnectivity` looks at the previous
    // one.
    if (type !== 'none' && !hasConnectivity()) onConnectionRestored();
    ConnectionController._lastKnownConnectionInfoType = type;
  },

  /** Returns a function that removes the callback. */
  addConnectionRestoredCallbacks(callback: () => unknown) {
    restoredCallbacks.add(callback);
    return () => void restoredCallbacks.delete(callback);
  },

  onConnectionRestored,
});

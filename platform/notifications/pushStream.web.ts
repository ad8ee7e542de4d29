import {appState} from '../appState';
import {buildConfiguration} from '../buildConfiguration';
import {permissionFor} from '../permissions/granted';
import type {PushMessage} from './types';

const RETRY_MS = 5000;

let current: {token: string; stop(): void} | undefined;

/**
 * Receives push messages while the page is visible. A hidden page must not receive them: the app treats a message that
 * arrives there as tapped, and a browser opens only six connections to a server for all its tabs. A logout removes the
 * browser's token, so the next login starts a new stream.
 */
export function receivePushMessages(token: string, onMessage: (message: PushMessage) => void) {
  if (current?.token === token) return;
  current?.stop();
  const url = `${buildConfiguration.apiUrl}/api/v2/m/device/messages?device_token=${token}`;
  let stream: EventSource | undefined;

  function connect() {
    stream?.close();
    stream = undefined;
    if (appState.current() !== 'active' || permissionFor('notifications') !== 'granted') return;
    const opened = new EventSource(url);
    stream = opened;
    opened.onmessage = ({data: text}) => {
      const data = JSON.parse(text);
      onMessage({id: data._id, data});
    };
    // The browser reconnects by itself after a lost connection, but not after an error response, such as a proxy's 502.
    opened.onerror = () => {
      if (opened.readyState === EventSource.CLOSED) setTimeout(() => stream === opened && connect(), RETRY_MS);
    };
  }

  const unsubscribe = appState.subscribe(connect);
  const stop = () => {
    unsubscribe();
    stream?.close();
    stream = undefined;
  };
  current = {token, stop};
  connect();
}

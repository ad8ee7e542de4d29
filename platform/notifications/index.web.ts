import {Listeners} from '../Listeners';
import {permissionFor, requestPermissionFor} from '../permissions/granted';
import {storage} from '../storage';
import {exposeTestHooks} from '../testHooks';
import {hideNotice, showNotice} from './tray';
import type {Notifications, PushMessage} from './types';

const TOKEN_KEY = 'browser.pushAddress';

const LAUNCH_KEY = 'quillnest.openedAtStart';

const opened = new Listeners<PushMessage>();
const messages = new Listeners<PushMessage>();

exposeTestHooks({
  /** "launch": the next load of the page counts as started by a tap on the message. */
  deliverPush(message: PushMessage, state: 'foreground' | 'opened' | 'launch') {
    if (state === 'launch') sessionStorage.setItem(LAUNCH_KEY, JSON.stringify(message));
    else (state === 'opened' ? opened : messages).emit(message);
  },
});

function takeLaunchMessage(): PushMessage | null {
  const message = sessionStorage.getItem(LAUNCH_KEY);
  sessionStorage.removeItem(LAUNCH_KEY);
  return message && JSON.parse(message);
}

/** Identifies this browser to the server, which sends push messages to visible pages only. */
function browserToken() {
  const known = storage.getItem(TOKEN_KEY);
  if (known) return known;
  const token = `browser-${crypto.randomUUID()}`;
  storage.setItem(TOKEN_KEY, token);
  return token;
}

export const notifications: Notifications = {
  isBannerAboveSheets: true,

  createChannel: async ({id}) => id,
  display: async notification =>
    showNotice(notification, () => {
      const {id, title, body, data = {}} = notification;
      opened.emit({id, title, body, data});
    }),
  cancel: async id => hideNotice(id),
  cancelAll: async () => hideNotice(),

  permission: async () => permissionFor('notifications'),
  requestPermission: () => requestPermissionFor('notifications'),

  async pushToken() {
    if (permissionFor('notifications') !== 'granted') throw new Error('Notifications are not allowed');
    const token = browserToken();
    // The token is valid even when this script can't be loaded. The next call tries again.
    import('./pushStream').then(
      ({receivePushMessages}) => receivePushMessages(token, message => messages.emit(message)),
      () => {},
    );
    return token;
  },
  onPushToken: () => () => {},
  unregister: async () => {},
  onMessage: messages.subscribe,
  onOpened: opened.subscribe,
  openedAtStart: async () => takeLaunchMessage(),

  setBadge: async count => void (await (count ? navigator.setAppBadge?.(count) : navigator.clearAppBadge?.())),
};

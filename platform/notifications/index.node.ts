/*
 * Keeps notifications in memory instead of passing them to a system. Calls record what they did in
 * the exported `tray` and read their answers from it, so whoever holds `tray` can check what is
 * shown, or set a token, a permission or a start message beforehand.
 */
import {Listeners} from '../Listeners';
import type {Permission} from '../permissions/types';
import type {Notifications, PushMessage, SystemNotification} from './types';

export const tray = {
  shown: new Map<string, SystemNotification>(),
  channels: [] as string[],
  permission: 'undetermined' as Permission,
  answer: 'granted' as Permission,
  pushToken: 'test-device',
  badge: 0,
  messages: new Listeners<PushMessage>(),
  opened: new Listeners<PushMessage>(),
  openedAtStart: null as PushMessage | null,
};

export const notifications: Notifications = {
  isBannerAboveSheets: false,

  async createChannel({id}) {
    tray.channels.push(id);
    return id;
  },
  display: async notification => void tray.shown.set(notification.id, notification),
  cancel: async id => void tray.shown.delete(id),
  cancelAll: async () => tray.shown.clear(),

  permission: async () => tray.permission,
  async requestPermission() {
    // Only an undecided permission takes the prepared answer. Once it is 'denied', a further
    // request returns 'denied' even if `answer` is 'granted'.
    if (tray.permission === 'undetermined') tray.permission = tray.answer;
    return tray.permission;
  },

  async pushToken() {
    if (tray.permission !== 'granted') throw new Error('Notifications are not allowed');
    return tray.pushToken;
  },
  onPushToken: () => () => {},
  unregister: async () => {},
  onMessage: tray.messages.subscribe,
  onOpened: tray.opened.subscribe,
  openedAtStart: async () => tray.openedAtStart,
  async setBadge(count) {
    tray.badge = count;
  },
};

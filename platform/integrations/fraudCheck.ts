/*
 * Queues events for the fraud check. `start` stores the site key, and the other calls drop their
 * events while that key is missing or empty. The caller passes the device id to `start`, whereas
 * `track` reads it itself.
 */
import {installId} from './installId';
import {serviceOutbox} from './serviceOutbox';

const outbox = serviceOutbox('fraud_check');

let key: string | undefined;

/** Sends nothing before `start`. */
export const fraudCheck = {
  deviceId: installId,

  start(siteKey: string, deviceId: string) {
    key = siteKey;
    outbox.add({type: 'start', siteKey, deviceId, at: Date.now()});
  },

  setAccount(id: string, accountType: string) {
    if (key) outbox.add({type: 'account', id, accountType, at: Date.now()});
  },

  async track(action: string) {
    if (key) outbox.add({type: 'action', action, deviceId: await installId(), at: Date.now()});
  },
};

import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';
import {Credentials} from './Credentials';
import {DatadogLogger} from './DatadogLogger';
import {DeviceInfoController} from './DeviceInfoController';
import {Log} from './Log';
import {tryAndLog} from './tryAndLog';

export type Session = {token: string; userId: string};

/** The credentials of a login that is not accepted yet. They never reach the storage, so no restart revives them. */
export const login: {pending?: Session} = {};

/** What signs the calls, once it has been asked for. The web view opens with the same record. */
export const signature: Record<string, string> = {};

/** Names the member who has asked to be signed out. It goes last, so it outlives the wipe of the storage. */
const LEAVING = `${OF_DEVICE}leaving`;

let cleanUp: Promise<unknown> = Promise.resolve();

async function stored(key: 'AUTH_TOKEN_KEY' | 'USER_ID_KEY') {
  const value = await Credentials.read(key);
  return value || Promise.reject('');
}

/** The credentials on this device. The first screen looks for them, and comes without the calls that bring them. */
export const StoredSession = {
  getExistingToken: () => stored('AUTH_TOKEN_KEY'),
  getUserId: () => stored('USER_ID_KEY'),
  getExistingTokeKey: () => Credentials.fullKey('AUTH_TOKEN_KEY'),

  /** Whether another tab has signed somebody in since: what lies on the device is theirs then. */
  isReplaced: () => Credentials.isReplaced('AUTH_TOKEN_KEY'),

  /** Clearing a session ends with its credentials, so a quick new login has to wait for it. */
  holdLoginsFor(removal: Promise<unknown>) {
    cleanUp = removal.catch(() => {});
  },
  untilCleared: () => cleanUp,

  /** Until the member is signed out, the app may end at any moment: the next start goes on with it. */
  noteLeaving: () =>
    tryAndLog('Noting a logout', async () => {
      if (!(await StoredSession.isReplaced())) storage.setItem(LEAVING, await StoredSession.getUserId());
    }),

  /** Whether the session on this device is one that its member wanted to end. */
  async isLeaving() {
    try {
      const memberId = storage.getItem(LEAVING);
      if (!memberId) return false; // most starts have nothing to wait for
      await StoredSession.getExistingToken();
      return memberId === (await StoredSession.getUserId());
    } catch {
      return false;
    }
  },

  forgetLeaving: () => tryAndLog('Forgetting a logout', () => storage.removeItem(LEAVING)),

  async clearUserAuthDetails(source: string) {
    DatadogLogger.log('clearUserAuthDetails', 'Info', {source});
    login.pending = undefined;
    await Credentials.remove('AUTH_TOKEN_KEY');
    await Credentials.remove('USER_ID_KEY');
    for (const name of Object.keys(signature)) delete signature[name];
    await StoredSession.forgetLeaving();
    return {userId: '', token: ''};
  },

  dropLogin() {
    login.pending = undefined;
  },

  getUniqueIdentifier: () => Credentials.read('DEVICE_UNIQUE_IDENTIFIER_KEY').catch(() => ''),

  async generateUniqueIdentifier() {
    try {
      if (await StoredSession.getUniqueIdentifier()) return;
      await Credentials.write('DEVICE_UNIQUE_IDENTIFIER_KEY', await DeviceInfoController.getUniqueIdWrapper());
    } catch (error) {
      Log.error('The device identifier was not made', error);
    }
  },
};

import {storage} from '@/platform/storage';
import {OF_DEVICE} from '@/platform/storage/types';
import {Credentials} from './Credentials';
import {DatadogLogger} from './DatadogLogger';
import {DeviceInfoController} from './DeviceInfoController';
import {Log} from './Log';
import {tryAndLog} from './tryAndLog';

export type Session = {token: string; userId: string};

/** Never stored, so a login that isn't complete yet is lost when the app is closed. */
export const login: {pending?: Session} = {};

/** The headers that identify the member, also for the web view. Empty until the first request needs them. */
export const signature: Record<string, string> = {};

/** The id of a member who is logging out. `OF_DEVICE` keeps it until the end of the logout. */
const LEAVING = `${OF_DEVICE}leaving`;

let cleanUp: Promise<unknown> = Promise.resolve();

async function stored(key: 'AUTH_TOKEN_KEY' | 'USER_ID_KEY') {
  const value = await Credentials.read(key);
  return value || Promise.reject('');
}

/** Separate from `AuthController`, so that the first screen doesn't have to load the requests for logins. */
export const StoredSession = {
  getExistingToken: () => stored('AUTH_TOKEN_KEY'),
  getUserId: () => stored('USER_ID_KEY'),
  getExistingTokeKey: () => Credentials.fullKey('AUTH_TOKEN_KEY'),

  /** Whether a member has signed in in another browser tab since this tab read the credentials. */
  isReplaced: () => Credentials.isReplaced('AUTH_TOKEN_KEY'),

  /** Makes the next login wait for the end of a logout, which deletes the stored credentials as its last step. */
  holdLoginsFor(removal: Promise<unknown>) {
    cleanUp = removal.catch(() => {});
  },
  untilCleared: () => cleanUp,

  /** If the app is closed before the logout is complete, the next start completes it. */
  noteLeaving: () =>
    tryAndLog('Storing the pending logout', async () => {
      if (!(await StoredSession.isReplaced())) storage.setItem(LEAVING, await StoredSession.getUserId());
    }),

  async isLeaving() {
    try {
      const memberId = storage.getItem(LEAVING);
      if (!memberId) return false; // most starts needn't wait for the credentials
      await StoredSession.getExistingToken();
      return memberId === (await StoredSession.getUserId());
    } catch {
      return false;
    }
  },

  forgetLeaving: () => tryAndLog('Clearing the pending logout', () => storage.removeItem(LEAVING)),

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

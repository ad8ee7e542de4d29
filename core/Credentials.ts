import {credentials} from '@/platform/credentials';
import {DeviceInfoController} from './DeviceInfoController';
import {Globals} from './Globals';
import {Log} from './Log';

type CredentialKey = 'AUTH_TOKEN_KEY' | 'USER_ID_KEY' | 'DEVICE_UNIQUE_IDENTIFIER_KEY';

const known = new Map<string, string>();

const fullKey = (key: CredentialKey) =>
  Globals.IS_PROD_ENV ? key : `${DeviceInfoController.getBundleIdWrapper()}_${key}`;

/** The secure storage, read once and then kept in memory, so that a session survives a storage that fails later. */
export const Credentials = {
  fullKey,

  /** Empty when nothing is stored. A storage that cannot be read rejects: the member may well be signed in. */
  async read(key: CredentialKey) {
    const name = fullKey(key);
    const value = known.get(name) || (await credentials.get(name));
    if (value) known.set(name, value);
    else Log.log('getParamFromAuth failure', name);
    return value || '';
  },

  /** Whether somebody else has stored theirs since this was read: in a browser, another tab. */
  async isReplaced(key: CredentialKey) {
    const stored = await credentials.get(fullKey(key)).catch(() => null);
    return !!stored && stored !== known.get(fullKey(key));
  },

  async write(key: CredentialKey, value: string) {
    known.set(fullKey(key), value);
    try {
      await credentials.set(fullKey(key), value);
    } catch (error) {
      Log.error('error setValueForKey', error);
    }
  },

  async remove(key: CredentialKey) {
    known.delete(fullKey(key));
    try {
      await credentials.remove(fullKey(key));
    } catch (error) {
      Log.error('error removeValueForKey', error);
    }
  },
};

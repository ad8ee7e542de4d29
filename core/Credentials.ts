import {credentials} from '@/platform/credentials';
import {DeviceInfoController} from './DeviceInfoController';
import {Globals} from './Globals';
import {Log} from './Log';

type CredentialKey = 'AUTH_TOKEN_KEY' | 'USER_ID_KEY' | 'DEVICE_UNIQUE_IDENTIFIER_KEY';

const known = new Map<string, string>();

const fullKey = (key: CredentialKey) =>
  Globals.IS_PROD_ENV ? key : `${DeviceInfoController.getBundleIdWrapper()}_${key}`;

/** They stay in memory after the first read, so that a later failure of the storage doesn't end the session. */
export const Credentials = {
  fullKey,

  /** Rejects if the storage can't be read, because the member may still be signed in. */
  async read(key: CredentialKey) {
    const name = fullKey(key);
    const value = known.get(name) || (await credentials.get(name));
    if (value) known.set(name, value);
    else Log.log('getParamFromAuth failure', name);
    return value || '';
  },

  /** Whether another value has been stored since this one was read. In a browser, another tab can do that. */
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

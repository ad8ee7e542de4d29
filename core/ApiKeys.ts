import {IS_ANDROID} from '@/platform/device';
import type {ApiKeys as Keys} from '@/stores/ApiKeyStore';
import {FirebaseController} from './FirebaseController';
import {Log} from './Log';
import {readSnapshot} from './readSnapshot';
import {StoreAccess} from './StoreAccess';

const store = () => StoreAccess.get()?.apiKeyStore;

const read = async (key: string) => JSON.parse((await FirebaseController.getConfigByKey({key})) || '{}');

/** Keys and settings of external services, from the remote configuration. They are stored for the next start. */
export const ApiKeys = {
  /** Waits for the keys only on the first start of the app. Later starts begin with the stored keys. */
  async updateAPIKeys() {
    const loading = load();
    if (!store()?.isSet) await loading;
  },

  /** Whether the keys have ever been loaded. If so, a key that is missing doesn't exist. */
  areKnown: () => store()?.isSet ?? readSnapshot('ApiKeyStore')._isSet === true,

  getApiKeysWrapper: (): Partial<Keys> | undefined =>
    store()?.apiKeys ?? (readSnapshot('ApiKeyStore')._keys as Partial<Keys> | undefined),

  updateAPIKeysForced(keys: Partial<Keys>) {
    store()?.setApiKeys(keys);
  },
};

/** Loads the keys for all platforms, then those for this platform, which override them. */
async function load() {
  try {
    for (const key of ['_ert', IS_ANDROID ? '_aert' : '_iert']) ApiKeys.updateAPIKeysForced(await read(key));
  } catch (error) {
    Log.log('updateAPIKeys', error);
  }
}

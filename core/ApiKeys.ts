import {IS_ANDROID} from '@/platform/device';
import type {ApiKeys as Keys} from '@/stores/ApiKeyStore';
import {FirebaseController} from './FirebaseController';
import {Log} from './Log';
import {readSnapshot} from './readSnapshot';
import {StoreAccess} from './StoreAccess';

const store = () => StoreAccess.get()?.apiKeyStore;

const read = async (key: string) => JSON.parse((await FirebaseController.getConfigByKey({key})) || '{}');

/** Keys and settings of the outside services. They come from afar and are kept for the next start. */
export const ApiKeys = {
  /** Only the very first start waits: later ones begin with what is kept. */
  async updateAPIKeys() {
    const loading = load();
    if (!store()?.isSet) await loading;
  },

  /** Whether they have ever come. A key that is missing among them does not exist. */
  areKnown: () => store()?.isSet ?? readSnapshot('ApiKeyStore')._isSet === true,

  getApiKeysWrapper: (): Partial<Keys> | undefined =>
    store()?.apiKeys ?? (readSnapshot('ApiKeyStore')._keys as Partial<Keys> | undefined),

  updateAPIKeysForced(keys: Partial<Keys>) {
    store()?.setApiKeys(keys);
  },
};

/** What holds for this platform is laid over what holds for all. */
async function load() {
  try {
    for (const key of ['_ert', IS_ANDROID ? '_aert' : '_iert']) ApiKeys.updateAPIKeysForced(await read(key));
  } catch (error) {
    Log.log('updateAPIKeys', error);
  }
}

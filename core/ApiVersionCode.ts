import {AsyncUtils} from './AsyncUtils';
import {Log} from './Log';

const STORAGE_KEY = '@ApiVersionCode:key';
const FIRST_VERSION = '100';

let learned = '';

/** The version of the API that the server speaks. A storage that fails costs one refusal: the server tells it again. */
export const ApiVersionCode = {
  get: async () => learned || (await AsyncUtils.getByKey(STORAGE_KEY, FIRST_VERSION).catch(() => FIRST_VERSION)),

  /** For the next start of the app. */
  forget: () => AsyncUtils.removeByKey(STORAGE_KEY),

  async learn(version: string | number) {
    learned = String(version);
    await AsyncUtils.setByKey(STORAGE_KEY, learned).catch(error => Log.error('The API version was not stored', error));
  },
};

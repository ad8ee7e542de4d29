import {AsyncUtils} from './AsyncUtils';
import {Log} from './Log';

const STORAGE_KEY = '@ApiVersionCode:key';
const FIRST_VERSION = '100';

let learned = '';

/** If the version can't be read, the server rejects the first request and returns the right one. */
export const ApiVersionCode = {
  get: async () => learned || (await AsyncUtils.getByKey(STORAGE_KEY, FIRST_VERSION).catch(() => FIRST_VERSION)),

  /** Deletes only the stored version. The app uses the one in memory until it's closed. */
  forget: () => AsyncUtils.removeByKey(STORAGE_KEY),

  async learn(version: string | number) {
    learned = String(version);
    await AsyncUtils.setByKey(STORAGE_KEY, learned).catch(error => Log.error('The API version was not stored', error));
  },
};

import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {AsyncUtils} from '@/core/AsyncUtils';
import {Log} from '@/core/Log';

/**
 * False at the first start after the installation, and only then: asking leaves the mark.
 * A storage that cannot be used must not look like a first start, which clears the session.
 */
export async function didRunOnce() {
  try {
    if (await AsyncUtils.getByKey(ASYNC_STORAGE._DID_RUN_ONCE, null)) return true;
    await AsyncUtils.setByKey(ASYNC_STORAGE._DID_RUN_ONCE, 'true');
    return false;
  } catch (error) {
    Log.error('The mark of the first start could not be read or written', error);
    return true;
  }
}

import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {AsyncUtils} from '@/core/AsyncUtils';

/** False at the first start after the installation, and only then: asking leaves the mark. */
export async function didRunOnce() {
  if (await AsyncUtils.getByKey(ASYNC_STORAGE._DID_RUN_ONCE, null)) return true;
  await AsyncUtils.setByKey(ASYNC_STORAGE._DID_RUN_ONCE, 'true');
  return false;
}

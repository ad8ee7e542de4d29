import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {Log} from '@/core/Log';
import {storage} from '@/platform/storage';

/**
 * False at the first start after the installation, and only then: asking leaves the mark.
 * A storage that cannot be used must not look like a first start, which clears the session.
 */
export async function didRunOnce() {
  try {
    if (storage.getItem(ASYNC_STORAGE._DID_RUN_ONCE)) return true;
    storage.setItem(ASYNC_STORAGE._DID_RUN_ONCE, 'true');
    return false;
  } catch (error) {
    Log.error('The mark of the first start could not be read or written', error);
    return true;
  }
}

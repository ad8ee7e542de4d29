import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {Log} from '@/core/Log';
import {storage} from '@/platform/storage';

/**
 * Returns false at the first start after the installation, and true from then on, because this call also stores that
 * the app has run. If the storage fails, returns true: a first start would clear the session.
 */
export async function didRunOnce() {
  try {
    if (storage.getItem(ASYNC_STORAGE._DID_RUN_ONCE)) return true;
    storage.setItem(ASYNC_STORAGE._DID_RUN_ONCE, 'true');
    return false;
  } catch (error) {
    Log.error('The flag for the first start could not be read or written', error);
    return true;
  }
}

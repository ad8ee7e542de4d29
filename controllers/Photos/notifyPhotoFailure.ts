import {isCancelled} from '@/core/isCancelled';
import {Log} from '@/core/Log';
import {notices} from '@/navigation/notices';

/** Shows nothing if the member has cancelled. */
export function notifyPhotoFailure(failure: unknown) {
  Log.log('The photo could not be loaded', failure);
  if (!isCancelled(failure)) notices.error('Oops... failed to upload image');
}

import {isCancelled} from '@/core/isCancelled';
import {Log} from '@/core/Log';
import {notices} from '@/navigation/notices';

/** For a photo that could not be picked or cut. Who changes their mind is not asked why. */
export function notifyPhotoFailure(failure: unknown) {
  Log.log('No photo came of it', failure);
  if (!isCancelled(failure)) notices.error('Oops... failed to upload image');
}

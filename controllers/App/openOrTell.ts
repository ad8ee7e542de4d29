import {attempt} from '@/core/attempt';
import {notices} from '@/navigation/notices';

/** What a link or a message names may be gone by now. Then nothing opens, and the member is told. */
export async function openOrTell(open: () => unknown) {
  if (!(await attempt('Opening a link', open))) notices.error('An error occurred please try again');
}

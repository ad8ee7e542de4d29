import {Log} from '@/core/Log';
import {notices} from '@/navigation/notices';

/** Tells the member when a task could not be changed. Resolves with whether anything has changed. */
export async function tryTaskChange(failureText: string, change: () => Promise<boolean>) {
  try {
    return await change();
  } catch (error) {
    Log.log(failureText, error);
    notices.error(failureText);
    return false;
  }
}

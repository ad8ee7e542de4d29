import {Log} from '@/core/Log';
import {errorDetails} from '@/core/RequestError';
import {notices} from '@/navigation/notices';

const CONFLICT = 409;
const SECONDS_TO_READ = 6;

/** Why a step of an automation cannot be done, in the server's words. Those of other failures help nobody. */
function reasonIn(failure: unknown) {
  const {code, type, message} = errorDetails(failure);
  const isReason = code === CONFLICT || type === 'Postmark::InactiveRecipientError';
  return isReason && typeof message === 'string' ? message : undefined;
}

/** Tells the member when a task could not be changed. Resolves with whether anything has changed. */
export async function tryTaskChange(failureText: string, change: () => Promise<boolean>) {
  try {
    return await change();
  } catch (error) {
    Log.log(failureText, error);
    const reason = reasonIn(error);
    if (reason) notices.error(reason, SECONDS_TO_READ);
    else notices.error(failureText);
    return false;
  }
}

import {Log} from '@/core/Log';
import {errorDetails} from '@/core/RequestError';
import {notices} from '@/navigation/notices';

const CONFLICT = 409;
const SECONDS_TO_READ = 6;

/** Only this message of the server helps the member: why a step of an automation can't be completed. */
function reasonIn(failure: unknown) {
  const {code, type, message} = errorDetails(failure);
  const isReason = code === CONFLICT || type === 'Postmark::InactiveRecipientError';
  return isReason && typeof message === 'string' ? message : undefined;
}

/** Runs the change, and shows an error message if it fails. Resolves with whether anything has changed. */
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

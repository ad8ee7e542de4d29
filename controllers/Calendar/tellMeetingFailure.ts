/*
 * Logs a failed change to a meeting and alerts the member with the refusal's own words, or with a
 * general sentence if there are none.
 */
import {isOutdated} from '@/core/isOutdated';
import {Log} from '@/core/Log';
import {refusalDetails} from '@/core/RequestFailure';
import {showAlert} from '@/platform/dialogs';

/** `action`: "create", "update" or "delete". */
export function tellMeetingFailure(failure: unknown, action: string) {
  Log.log(`A meeting was not changed: ${action}`, failure);
  // An outdated failure is logged but causes no alert.
  if (isOutdated(failure)) return;
  const {message} = refusalDetails(failure);
  const words = typeof message === 'object' ? message.error_message : message;
  showAlert('Oops...', words || `An error occurred when trying to ${action} the event`, [{text: 'OK'}]);
}

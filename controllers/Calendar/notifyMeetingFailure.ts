/*
 * Logs a failed change to a meeting and shows the member an alert, preferring the words that came
 * with the failure.
 */
import {isSessionChanged} from '@/core/isSessionChanged';
import {Log} from '@/core/Log';
import {errorDetails} from '@/core/RequestError';
import {showAlert} from '@/platform/dialogs';

/** `action`: "create", "update" or "delete". */
export function notifyMeetingFailure(failure: unknown, action: string) {
  Log.log(`A meeting was not changed: ${action}`, failure);
  // The failure is already logged here; only the alert is left out.
  if (isSessionChanged(failure)) return;
  const {message} = errorDetails(failure);
  // The message can be a text or an object that holds one.
  const words = typeof message === 'object' ? message.error_message : message;
  showAlert('Oops...', words || `An error occurred when trying to ${action} the event`, [{text: 'OK'}]);
}

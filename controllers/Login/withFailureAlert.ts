import {tryAndLog} from '@/core/tryAndLog';
import {showAlert} from '@/platform/dialogs';

/** In a browser, the code of the step is downloaded first, and this fails without a connection. */
export async function withFailureAlert(step: () => Promise<unknown>) {
  if (await tryAndLog('An action before the login', step)) return;
  showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
}

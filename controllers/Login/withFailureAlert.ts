import {tryAndLog} from '@/core/tryAndLog';
import {showAlert} from '@/platform/dialogs';

/**
 * For buttons on the screens before the login: runs the button's function, and shows an alert if that fails. In a
 * browser, the code of the function is downloaded first, and this fails without a connection.
 */
export async function withFailureAlert(step: () => Promise<unknown>) {
  if (await tryAndLog('An action before the login', step)) return;
  showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
}

import {tryAndLog} from '@/core/tryAndLog';
import {showAlert} from '@/platform/dialogs';

/**
 * Runs the step after a tap on one of the buttons before the login, and shows an alert if it fails. In a browser, the
 * step's code is downloaded first, which fails without a connection.
 */
export async function orTellFailure(step: () => Promise<unknown>) {
  if (await tryAndLog('The way on of a visitor', step)) return;
  showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
}

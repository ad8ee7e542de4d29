import {tryAndLog} from '@/core/tryAndLog';
import {showAlert} from '@/platform/dialogs';

/** What stands behind a visitor's buttons comes over the line, too. */
export async function orTellFailure(step: () => Promise<unknown>) {
  if (await tryAndLog('The way on of a visitor', step)) return;
  showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
}

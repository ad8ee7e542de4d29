import {tryAndLog} from '@/core/tryAndLog';
import {showAlert} from '@/platform/dialogs';
import {LoadingViewController} from './LoadingViewController';

let isRunning = false;

/** Runs `work`, and shows an alert if it fails. Another call during the work does nothing. */
export async function withLoadingOverlay(name: string, work: () => Promise<unknown>, isLong = true) {
  if (isRunning) return false;
  isRunning = true;
  if (isLong) LoadingViewController.showLoading();
  const isDone = await tryAndLog(name, work);
  LoadingViewController.dismissLoading();
  isRunning = false;
  if (!isDone) showAlert('Oops...', 'An error occurred please try again');
  return isDone;
}

import {Log} from '@/core/Log';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {GENERIC_ERROR} from './fileDetails';

/** Covers the screen while the server is asked. Resolves with whether it went well; the member has been told otherwise. */
export async function requestWithLoadingOverlay(
  name: string,
  action: () => Promise<unknown>,
  failureText: string | ((failure: unknown) => string) = GENERIC_ERROR,
) {
  LoadingViewController.showLoading();
  try {
    await action();
    return true;
  } catch (error) {
    Log.log(name, error);
    notifyFailure(error, typeof failureText === 'string' ? failureText : failureText(error));
    return false;
  } finally {
    LoadingViewController.dismissLoading();
  }
}

import {Log} from '@/core/Log';
import {tellFailure} from '@/model/controllers/tellFailure';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {TROUBLE} from './fileDetails';

/** Covers the screen while the server is asked. Resolves with whether it went well; the member has been told otherwise. */
export async function underCover(
  name: string,
  action: () => Promise<unknown>,
  failureText: string | ((failure: unknown) => string) = TROUBLE,
) {
  LoadingViewController.showLoading();
  try {
    await action();
    return true;
  } catch (error) {
    Log.log(name, error);
    tellFailure(error, typeof failureText === 'string' ? failureText : failureText(error));
    return false;
  } finally {
    LoadingViewController.dismissLoading();
  }
}

/*
 * Runs a request behind the loading overlay and turns its outcome into true or false, so callers
 * need no try block of their own.
 */
import {Log} from '@/core/Log';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {GENERIC_ERROR} from './fileDetails';

/** Resolves to false after showing an error if `action` fails. */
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
    // Runs after success and failure alike, even after the returns above, so the overlay can't
    // stay open.
    LoadingViewController.dismissLoading();
  }
}

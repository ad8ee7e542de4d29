/*
 * Finishes the login of a new member and resolves once the login is no longer in progress, with a
 * loading overlay over the whole wait.
 */
import {when} from 'mobx';
import {onLoginFinished} from '@/controllers/Login/onLoginFinished';
import {wait} from '@/core/wait';
import {UserController} from '@/model/controllers/UserController';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {rootStore} from '@/stores/rootStore';

/** The current screen stays open below the loading overlay until the tabs are visible. */
export async function letNewMemberIn(afterMs = 0) {
  const {loginStore} = rootStore;
  LoadingViewController.showLoading();
  // Must be set before the wait below, or `when` would find the flag false and resolve at once.
  loginStore.setIsLoginInProgress(true);
  await wait(afterMs);
  onLoginFinished({email: UserController.getConnectedUser().email ?? '', onRegister: true});
  await when(() => !loginStore.isLoginInProgress);
  LoadingViewController.dismissLoading();
}

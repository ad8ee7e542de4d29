import {makeAutoObservable} from 'mobx';
import {LoginSource} from '@/constants/LoginSource';
import type {ValueOf} from '@/constants/ValueOf';

type Source = ValueOf<typeof LoginSource>;

/** How the session stands, for as long as the process lives. */
export class SessionStore {
  static readonly belongsToDevice = true;

  isLogoutBlocked = false;
  loginSessionSource: Source = LoginSource._DEFAULT;
  /** Once shown, no update prompt comes again in this run. No screen shows it. */
  isUpdateAppPromptOpen = false;

  constructor() {
    makeAutoObservable(this, {isUpdateAppPromptOpen: false});
  }

  setLogoutBlocked(value: boolean) {
    this.isLogoutBlocked = value;
  }

  setLoginSource(value: Source) {
    this.loginSessionSource = value;
  }

  setUpdateAppPromptOpen(value: boolean) {
    this.isUpdateAppPromptOpen = value;
  }
}

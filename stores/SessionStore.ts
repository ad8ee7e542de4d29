import {makeAutoObservable} from 'mobx';
import {LoginSource} from '@/constants/LoginSource';

type Source = (typeof LoginSource)[keyof typeof LoginSource];

/** How the session stands, for as long as the process lives. */
export class SessionStore {
  logoutBlocked = false;
  loginSource: Source = LoginSource._DEFAULT;
  updateAppPromptOpen = false;

  constructor() {
    makeAutoObservable(this, {updateAppPromptOpen: false, isUpdateAppPromptOpen: false}, {autoBind: true});
  }

  get isLogoutBlocked() {
    return this.logoutBlocked;
  }

  setLogoutBlocked(value: boolean) {
    this.logoutBlocked = value;
  }

  get loginSessionSource() {
    return this.loginSource;
  }

  setLoginSource(value: Source) {
    this.loginSource = value;
  }

  get isUpdateAppPromptOpen() {
    return this.updateAppPromptOpen;
  }

  setUpdateAppPromptOpen(value: boolean) {
    this.updateAppPromptOpen = value;
  }
}

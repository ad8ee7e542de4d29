import {makeAutoObservable} from 'mobx';
import {LoginSource} from '@/constants/LoginSource';
import type {ValueOf} from '@/constants/ValueOf';

type Source = ValueOf<typeof LoginSource>;

/** Kept until the app's process ends, even after a logout. */
export class SessionStore {
  static readonly belongsToDevice = true;

  isLogoutBlocked = false;
  loginSessionSource: Source = LoginSource._DEFAULT;
  /** No screen renders this value, so it isn't observable. */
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

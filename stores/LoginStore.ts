import {makeAutoObservable} from 'mobx';
import {kept} from './kept';

/** Whether somebody is signed in, or about to be. */
export class LoginStore {
  static readonly kept = {_isLoggedIn: kept.plain};

  loginInProgress = false;
  firstTimeUser = false;
  _isLoggedIn = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get isLoggedIn() {
    return this._isLoggedIn;
  }

  set isLoggedIn(value: boolean) {
    this._isLoggedIn = value;
  }

  get isLoginInProgress() {
    return this.loginInProgress;
  }

  setIsLoginInProgress(value: boolean) {
    this.loginInProgress = value;
  }

  get isFirstTimeUser() {
    return this.firstTimeUser;
  }

  setIsFirstTimeUser(value: boolean) {
    this.firstTimeUser = value;
  }

  dispose() {
    this.loginInProgress = false;
    this.firstTimeUser = false;
    this._isLoggedIn = false;
  }
}

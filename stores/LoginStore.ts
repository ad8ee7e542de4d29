/*
 * Tracks the steps of signing in: in progress, accepted, and logged in. Only the last is
 * persisted.
 */
import {makeAutoObservable} from 'mobx';
import type {Kept} from './persistence';
import {reset} from './reset';

export class LoginStore {
  static readonly kept: Kept<LoginStore> = ['_isLoggedIn'];

  _isLoggedIn = false;
  isLoginInProgress = false;
  /** The member's data may still be loading. */
  isLoginAccepted = false;
  isFirstTimeUser = false;

  constructor() {
    makeAutoObservable(this);
  }

  get isLoggedIn() {
    return this._isLoggedIn;
  }

  set isLoggedIn(value: boolean) {
    this._isLoggedIn = value;
  }

  setIsLoginInProgress(value: boolean) {
    this.isLoginInProgress = value;
    // Cleared both when a login starts and when it ends, so `acceptLogin` has to be called in
    // between.
    this.isLoginAccepted = false;
  }

  acceptLogin() {
    this.isLoginAccepted = true;
  }

  setIsFirstTimeUser(value: boolean) {
    this.isFirstTimeUser = value;
  }

  dispose() {
    reset(this);
  }
}

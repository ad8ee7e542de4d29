/*
 * Holds the chosen server address, which is persisted, and a form's worth of settings that live
 * only in memory. Here `deep` stays on, so changing single fields of `devSettingsData` in place
 * still notifies observers.
 */
import {makeAutoObservable} from 'mobx';
import type {Kept} from './persistence';
import {reset} from './reset';

/** Which server a developer's build talks to. */
export class DevSettingsStore {
  static readonly kept: Kept<DevSettingsStore> = ['devApiServer'];

  devApiServer = '';
  devSettingsData = {envTitle: '', localHostAddress: '', showLocalHost: false};

  constructor() {
    makeAutoObservable(this);
  }

  updateDevSettingsData(changes: Partial<DevSettingsStore['devSettingsData']>) {
    Object.assign(this.devSettingsData, changes);
  }

  getDevApiServer() {
    return this.devApiServer;
  }

  setDevApiServer(value: string) {
    this.devApiServer = value;
  }

  clearDevApiServer() {
    this.devApiServer = '';
  }

  /**
   * True while the address differs from the value that `clearDevApiServer` sets.
   */
  ignoreApiUrl() {
    return this.devApiServer !== '';
  }

  dispose() {
    reset(this);
  }
}

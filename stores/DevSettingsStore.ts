import {makeAutoObservable} from 'mobx';
import {kept} from './kept';

const noSettings = {envTitle: '', localHostAddress: '', showLocalHost: false};

/** Which server a developer's build talks to. */
export class DevSettingsStore {
  static readonly kept = {devApiServer: kept.plain};

  devSettings = noSettings;
  devApiServer = '';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get devSettingsData() {
    return this.devSettings;
  }

  updateDevSettingsData(changes: Partial<typeof noSettings>) {
    this.devSettings = {...this.devSettings, ...changes};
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

  ignoreApiUrl() {
    return this.devApiServer !== '';
  }

  dispose() {
    this.devSettings = noSettings;
    this.devApiServer = '';
  }
}

import {createContext, useContext} from 'react';
import {Log} from '@/core/Log';
import {ApiKeyStore} from './ApiKeyStore';
import {CountStore} from './CountStore';
import {DevSettingsStore} from './DevSettingsStore';
import {FeatureFlagStore} from './FeatureFlagStore';
import {LoginStore} from './LoginStore';
import {hydrate} from './persistence';
import {SessionStore} from './SessionStore';
import {UserStore} from './UserStore';

/** Every store that the app shares. Made with the process and never replaced. */
export class RootStore {
  readonly loginStore = new LoginStore();
  readonly sessionStore = new SessionStore();
  readonly countStore = new CountStore();
  readonly userStore = new UserStore();
  readonly featureFlagStore = new FeatureFlagStore();
  readonly devSettingsStore = new DevSettingsStore();
  readonly apiKeyStore = new ApiKeyStore();

  /** Brings back the stores that outlive the process. One that cannot be read keeps its defaults and stops no other. */
  readonly hydrateStores = async () => {
    for (const name of KEPT) {
      const store = this[name];
      const key = `${name[0].toUpperCase()}${name.slice(1)}`;
      try {
        hydrate(key, store);
      } catch (error) {
        Log.error(`${key} could not be restored`, error);
      }
    }
  };

  readonly logout = async () => {
    for (const name of EMPTIED_AT_LOGOUT) this[name].dispose();
  };
}

const KEPT = [
  'userStore',
  'countStore',
  'featureFlagStore',
  'apiKeyStore',
  'devSettingsStore',
  'loginStore',
] satisfies (keyof RootStore)[];

const EMPTIED_AT_LOGOUT = [
  'userStore',
  'countStore',
  'featureFlagStore',
  'devSettingsStore',
  'loginStore',
] satisfies (keyof RootStore)[];

export const rootStore = new RootStore();

export const RootStoreContext = createContext(rootStore);

export const useRootStore = () => useContext(RootStoreContext);

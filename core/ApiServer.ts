import {environmentIdOf} from './environmentIdOf';
import {Globals} from './Globals';
import {LocalConfigController} from './LocalConfigController';
import {Log} from './Log';
import {StoreAccess} from './StoreAccess';

const config = () => LocalConfigController;
const devSettings = () => StoreAccess.get()?.devSettingsStore;

let chosen: number | undefined;

/** The server that the app uses. Production builds always use the same one; in other builds, a developer can choose. */
export const ApiServer = {
  choose(selection: string, persist = true, localHostAddress?: string) {
    if (Globals.IS_PROD_ENV) return;
    if (persist) {
      if (selection) devSettings()?.setDevApiServer(selection);
      else devSettings()?.clearDevApiServer();
      config().updateLocalHostAddress(localHostAddress);
    }
    Log.log('NetworkController set api server: ', selection);
    chosen = environmentIdOf(selection);
  },

  /** Keeps the choice in memory, because a logout deletes the stored one. */
  id: () => (chosen ??= environmentIdOf(devSettings()?.getDevApiServer() ?? '')),

  apiUrl: () => config().getApiAddress(ApiServer.id()),
  webAppUrl: () => config().getQNUrl(ApiServer.id()) ?? '',
  financeUrl: () => config().getFinanceApiAddress(ApiServer.id()),
};

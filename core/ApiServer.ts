import {environmentIdOf} from './environmentIdOf';
import {Globals} from './Globals';
import {LocalConfigController} from './LocalConfigController';
import {Log} from './Log';
import {StoreAccess} from './StoreAccess';

const config = () => LocalConfigController;
const devSettings = () => StoreAccess.get()?.devSettingsStore;

let chosen: number | undefined;

/** The server that this run talks to. Members' builds have one, a developer may choose. */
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

  /** The first answer holds for the run, although a logout forgets the stored choice. */
  id: () => (chosen ??= environmentIdOf(devSettings()?.getDevApiServer() ?? '')),

  apiUrl: () => config().getApiAddress(ApiServer.id()),
  webAppUrl: () => config().getQNUrl(ApiServer.id()) ?? '',
  financeUrl: () => config().getFinanceApiAddress(ApiServer.id()),
};

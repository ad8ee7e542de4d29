import {environmentIdOf} from './environmentIdOf';
import {Globals} from './Globals';
import {LocalConfigController} from './LocalConfigController';
import {Log} from './Log';

const config = () => LocalConfigController.instance;

let chosen: number | undefined;

/** The server that this run talks to. Members' builds have one, a developer may choose. */
export const ApiServer = {
  choose(selection: string, persist = true, localHostAddress?: string) {
    if (Globals.IS_PROD_ENV) return;
    if (persist) {
      if (selection) config().devSettings?.setDevApiServer(selection);
      else config().devSettings?.clearDevApiServer();
      config().updateLocalHostAddress(localHostAddress);
    }
    Log.log('NetworkController set api server: ', selection);
    chosen = environmentIdOf(selection);
  },

  /** The first answer holds for the run, although a logout forgets the stored choice. */
  id: () => (chosen ??= environmentIdOf(config().devSettings?.getDevApiServer() ?? '')),

  apiUrl: () => config().getApiAddress(ApiServer.id()),
  webAppUrl: () => config().getQNUrl(ApiServer.id()) ?? '',
  financeUrl: () => config().getFinanceApiAddress(ApiServer.id()),
};

/*
 * Connects the app to remote monitoring in production builds. `initializeDatadog` parses the
 * options, starts the service and then feeds it network exchanges and uncaught errors, while
 * `setDDUser` passes on the member. A module-level flag prevents a second start.
 */
import {buildConfiguration} from '@/platform/buildConfiguration';
import {monitoring} from '@/platform/integrations/monitoring';
import {onUncaughtError} from '@/platform/uncaughtErrors';
import {FirebaseController} from './FirebaseController';
import {Globals} from './Globals';
import {Log} from './Log';
import {reportExchangesTo} from './restTransfer';

type MonitoredUser = {id: string | null; name?: string | null; email?: string | null};

let isInitialized = false;

export const DatadogController = {
  /** Uses `buildConfiguration`, because `Globals` isn't filled yet when this runs. */
  async initializeDatadog() {
    if (!buildConfiguration.isProdEnv || isInitialized) return;
    try {
      const {active, ...options} = JSON.parse(buildConfiguration.dataDogConfig);
      // Only an explicit `false` keeps monitoring off; a configuration without `active` starts it.
      if (active === false) return;
      monitoring.start(options);
      reportExchangesTo(exchange => monitoring.measure('resource', exchange));
      onUncaughtError(error => monitoring.measure('error', {message: String(error), source: 'uncaught'}));
      Log.log('initializeDatadog');
      // Set last, so that after a failure such as invalid JSON a later call tries again instead of
      // returning early.
      isInitialized = true;
    } catch (error) {
      FirebaseController.firebaseRecordError(`datadogInit: ${(error as Error).message}`);
    }
  },

  setDDUser({id, name, email}: MonitoredUser) {
    if (Globals.IS_PROD_ENV) monitoring.setUser({id, name, email});
  },
};

/*
 * Starts the experiment service, shares its stable id with the server through a cookie, and loads
 * the groups of a member. Errors are logged instead of thrown, so callers continue with default
 * values. The latest update is kept in a module variable, which lets other code wait for it
 * without starting another one.
 */
import {buildConfiguration} from '@/platform/buildConfiguration';
import {cookies} from '@/platform/cookies';
import {experiments} from '@/platform/integrations/experiments';
import {DatadogLogger} from './DatadogLogger';
import {Globals} from './Globals';
import {getGonConfig} from './getGonConfig';
import {Log} from './Log';
import {NetworkController} from './NetworkController';
import {StoreAccess} from './StoreAccess';
import {type ExperimentUser, statsigUser} from './statsigUser';

const USERS_PATH = '/api/v2/users';

/**
 * Production returns before the server configuration is requested. Elsewhere, an e2e environment
 * comes before the debug check: with `e2e_env` set and no tier given, the result is "e2e" even in
 * a debug build.
 */
async function environmentTier() {
  if (Globals.IS_PROD_ENV) return 'production';
  const {e2e_env, statsig_e2e_tier} = await getGonConfig();
  if (e2e_env) return statsig_e2e_tier || 'e2e';
  return Globals.IS_DEBUG ? 'development' : undefined;
}

async function update(user: ExperimentUser) {
  // The catch keeps this promise from rejecting, which `whenUpdated` relies on.
  try {
    await experiments.update(statsigUser(user, await getGonConfig()));
  } catch (error) {
    Log.log('StatsigController updateUser error: ', error);
  }
}

/**
 * Resolved from the beginning, so waiting before the first update returns at once.
 */
let lastUpdate = Promise.resolve();

/** Without a response of the experiment service, the default variants apply. */
export const StatsigController = {
  async init() {
    try {
      const stableId = StoreAccess.member()?.statsigStableId ?? undefined;
      experiments.start({key: buildConfiguration.statsigAPIKey, tier: await environmentTier(), stableId});
      // The server also uses this id, to find the member's experiment groups.
      const address = NetworkController._getApiUrl(USERS_PATH) + USERS_PATH;
      // The id is read after `start`, because the service may have been started without one from
      // the member.
      await cookies.set(address, 'qn_statsig_stable_id', experiments.stableId() ?? '');
      Log.log('StatsigController init done');
    } catch (error) {
      DatadogLogger.log('StatsigController init error', 'Error', {error: String(error)});
      Log.log('StatsigController init error: ', error);
    }
  },

  updateUserData(user: ExperimentUser) {
    // A newer call replaces the promise but doesn't cancel the earlier update. Code that is
    // already waiting still waits for the earlier one.
    lastUpdate = update(user);
    return lastUpdate;
  },

  /** Resolves when the member's experiment groups are loaded, or when that has failed. */
  whenUpdated: () => lastUpdate,

  verifyAATest() {
    const variant = StatsigController.getABTestResultValue('mobile_aa_test', 'variant', 'default');
    Log.log('Statsig AA test variant:', variant);
  },

  getABTestResult: (experiment: string) => ({
    isTestVariant: StatsigController.getABTestResultValue<string>(experiment, 'variant', 'default') === 'test',
  }),

  getABTestResultValue: experiments.parameter,
  getFeatureGate: experiments.isGateOpen,
};

/*
 * Fetches a user's record and spreads it through the app: first the entity, then the interface
 * settings, calendar and feature flags, and for the connected user also the setup guide and the
 * birthday card. `refreshUser` does this for a given id, and `refreshConnectedUser` for the
 * signed-in member. Errors while applying the record are logged and thrown again, so a caller
 * learns that the refresh has failed.
 */
import {runInAction} from 'mobx';
import {argsToString} from '@/core/argsToString';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {Log} from '@/core/Log';
import {StatsigController} from '@/core/StatsigController';
import {UserService} from '@/core/UserService';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {rootStore} from '@/stores/rootStore';
import {features} from '../features';
import {UiPersistenceUtils} from '../UiPersistenceUtils';
import {UserStoreAccessors} from '../UserStoreAccessors';

type UiPersistence = {key: string; value: Record<string, unknown>};

/** Also updates everything that depends on the record, such as the feature flags. */
export async function refreshUser(userId: string, isConnectedUser = false, fullData = false) {
  // Must be taken before the request, because `updateUiPersistenceInMemory` receives it as the
  // time at which these settings were asked for.
  const askedAt = UiPersistenceUtils.nextMoment();
  const response = await (fullData ? UserService.getFullUserData(userId) : UserService.getUserDetailsById(userId));
  Log.log('got curr user details');
  const user = apply(response, userId, askedAt);

  // The id is compared after the response, so this follows whoever is connected by then. With
  // `isConnectedUser`, nothing is compared.
  if (isConnectedUser || UserStoreAccessors.getConnectedUserId() === userId) {
    rootStore.deepLinkingStore.setIsUserFetched(true); // also if the app has started without the record
    cacheUiPersistence(response);
    // Must come after `cacheUiPersistence`. The setup guide then knows which steps were completed before, and doesn't
    // count them again.
    if (user.hasLoggedInViaDesktop) features.setupGuide.onVisitDesktop();
  }
  if (fullData) void StatsigController.updateUserData(user);
  return user;
}

export async function refreshConnectedUser(fullData = false) {
  const userId = UserStoreAccessors.getConnectedUserId();
  // Throws before a request is made, so there is no call with an empty id.
  if (!userId) {
    superLog('user refreshConnectedUser no connected user');
    throw 'no connected user';
  }
  superLog('user refreshConnectedUser refreshing');
  return refreshUser(userId, true, fullData);
}

function apply(response: RawRecord, userId: string, askedAt: number) {
  try {
    const user = NonRealmUserManager.instance.createOrUpdateEntityNew(undefined, response);
    // Without an entity the steps below have nothing to work on, so this ends the refresh through
    // the catch.
    if (!user) throw new Error('a user without an id');

    // A missing list counts as empty here, whereas `cacheUiPersistence` then does nothing at all.
    const entries = (response.user_ui_persistences ?? []) as UiPersistence[];
    UiPersistenceUtils.updateUiPersistenceInMemory(entries, userId, askedAt);
    features.calendar.syncCalendarVisibility();
    // Not awaited, so the flags are set without waiting for the providers.
    void features.calendar.checkForGoogleProviders(userId);
    runInAction(() => setFeatureFlags(user)); // renders and saves all flags at once
    Log.log('got AA test variant: ', user.abTests?.appAaTest);
    return user;
  } catch (error) {
    superLog('got curr user details error', error);
    throw error;
  }
}

function setFeatureFlags(user: NonRealmUser) {
  const flags = FeatureFlagController.instance;
  // Flows count as enabled only if the user's flags are set at all and the flow flag is on.
  flags.setFlowsEnabledFlag(user.isFeatureFlagsSet() && user.isFlowsEnabled());
  flags.setUserFlowsCohortFlag(user.getFlowsCohort());
  flags.setYearInReviewFlag(user.isYearInReviewEnable());
  flags.setPublicFlowsFlag(user.isPublicFlowsEnabled());
}

/** Passes the settings to the features that use them: the setup guide and the birthday card. */
export function cacheUiPersistence(response: RawRecord) {
  const entries = response.user_ui_persistences as UiPersistence[] | undefined;
  if (!entries) return;
  try {
    features.setupGuide.onFetchedUiPersistence(entries);
    features.birthday.greet(entries, UserStoreAccessors.getConnectedUser());
  } catch (error) {
    superLog('cacheUiPersistence error', error);
    // Makes `refreshUser` reject too, although the entity and the flags have been updated by then.
    throw error;
  }
}

export function superLog(...values: unknown[]) {
  Log.log(argsToString(...values));
}

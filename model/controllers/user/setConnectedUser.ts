/*
 * Makes a user the connected one, or resets that state when none is given. With a user, it fills
 * the user store, sets the company, reports the change to `memberRecords`, and then passes the
 * identity to the analytics, crash and monitoring tools.
 */
import {DatadogController} from '@/core/DatadogController';
import {FirebaseController} from '@/core/FirebaseController';
import {FraudController} from '@/core/FraudController';
import {FullStoryHelper} from '@/core/FullStoryHelper';
import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNAppsflyerController} from '@/core/QNAppsflyerController';
import {TestFairyController} from '@/core/TestFairyController';
import {rootStore} from '@/stores/rootStore';
import {memberRecords} from '../UserStoreAccessors';
import type {ConnectedUser} from './ConnectedUser';
import {setDefaultAnalyticsProperties} from './setDefaultAnalyticsProperties';

/** Without a user, resets the company and the analytics. */
export async function setConnectedUser(user?: ConnectedUser | null, _flag?: boolean, skipStore = false) {
  Log.log('FullStory anonymous user bug - setConnectedUser - user exist', Boolean(user));
  if (!user) {
    rootStore.userStore.setCompanyId(null);
    setDefaultAnalyticsProperties(true);
    return undefined;
  }

  // `skipStore` leaves out only this step. The company id below is set either way.
  if (!skipStore) rootStore.userStore.setUser(user);
  rootStore.userStore.setCompanyId(user.companyId ?? null);
  // Comes after the store changes, so that whoever reacts to the report reads the new values.
  memberRecords.reportChanged();
  identify(user);
  return user;
}

function identify(user: ConnectedUser) {
  const {id, email} = user;
  QNAnalyticsController.registerUserProperties(user);
  FullStoryHelper.identifyFullStoryUser(user);
  void FullStoryHelper.onFullStoryReady();
  TestFairyController.setUserId(id);
  TestFairyController.setUserEmail(email);
  QNAppsflyerController.setIdentity(id);
  FirebaseController.setInitialData(user);
  // Accounts from test environments are not passed on to the fraud check.
  if (Globals.IS_PROD_ENV) FraudController.setAccountId(id);
  DatadogController.setDDUser(user);
}

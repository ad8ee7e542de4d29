/*
 * Gives the app access to its feature flags, which live in the feature flag store. Getters read
 * that store and setters write to it, while `updateFeatureFlags` loads values from the remote
 * configuration and hands them over in one call. Without a store, reads give a fallback or
 * undefined, and writes do nothing.
 */
import {FieldBoolean} from '@/constants/FieldBoolean';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {FirebaseController} from './FirebaseController';
import {StoreAccess} from './StoreAccess';
import {toCamelCase} from './toCamelCase';

/**
 * The values are JSON text, so a malformed one makes this reject.
 */
const read = async (key: string) => JSON.parse(await FirebaseController.getConfigByKey({key}));

export class FeatureFlagController {
  static readonly instance = new FeatureFlagController();

  private get store() {
    return StoreAccess.get()?.featureFlagStore;
  }

  /**
   * An unset flag becomes `_UNDEFINED` rather than false; `isFlowsEnabled` counts it as not
   * enabled.
   */
  get flowsEnabledNew() {
    return this.store?.flowsEnabledNew ?? FieldBoolean._UNDEFINED;
  }

  get isFlowsEnabled() {
    return this.flowsEnabledNew === FieldBoolean._TRUE;
  }

  get userFlowsCohort() {
    return this.store?.userFlowsCohort;
  }

  /** Whether the member works with smart files, and their templates and folders. */
  get isInFlowsCohort() {
    const {_BETA, _T1} = UserFlowsCohorts;
    return this.userFlowsCohort === _BETA || this.userFlowsCohort === _T1;
  }

  get yearInReviewEnable() {
    return !!this.store?.yearInReviewEnable;
  }

  get publicFlowsEnabled() {
    return !!this.store?.publicFlowsEnabled;
  }

  get legacyFilesEnabled() {
    return !!this.store?.legacyFilesEnabled;
  }

  /**
   * Sets two fields of the store together; `isFlowsEnabled` depends only on the second.
   */
  setFlowsEnabledFlag(isEnabled: boolean) {
    this.store?.setFlowsEnabled(isEnabled);
    this.store?.setFlowsEnabledNew(isEnabled);
  }

  setUserFlowsCohortFlag(cohort: UserFlowsCohorts) {
    this.store?.setUserFlowsCohort(cohort);
  }

  setYearInReviewFlag(isEnabled: boolean) {
    this.store?.setYearInReviewEnable(isEnabled);
  }

  setPublicFlowsFlag(isEnabled: boolean) {
    this.store?.setPublicFlowsEnabled(isEnabled);
  }

  setLegacyFilesEnabled(isEnabled: boolean) {
    this.store?.setLegacyFilesEnabled(isEnabled);
  }

  /** If one of the flags can't be loaded, all keep their old values. */
  async updateFeatureFlags() {
    const flags: Record<string, unknown> = {};
    // `available_features` holds the list of keys, and each key is then read on its own, one after
    // the other.
    for (const key of await read('available_features')) flags[toCamelCase(key)] = await read(key);
    this.store?.setFirebaseFeatureFlags(flags);
  }
}

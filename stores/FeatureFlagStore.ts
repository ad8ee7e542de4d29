/*
 * Holds feature switches and the raw remote flags, and offers them to observers through getters.
 * The fields named in `kept` are persisted, while the analytics and report button settings last
 * only in memory. With `deep` off, the remote flags are observed as one value, so a change needs a
 * new object through `setFirebaseFeatureFlags`.
 */
import {makeAutoObservable} from 'mobx';
import {FieldBoolean} from '@/constants/FieldBoolean';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import type {ValueOf} from '@/constants/ValueOf';
import type {Kept} from './persistence';

type Cohort = ValueOf<typeof UserFlowsCohorts>;
type MaybeKnown = ValueOf<typeof FieldBoolean>;

export class FeatureFlagStore {
  static readonly kept: Kept<FeatureFlagStore> = [
    '_remoteFeatureFlags',
    '_flowsEnabled',
    '_flowsEnabledNew',
    '_legacyFilesEnabled',
    '_userFlowsCohort',
    '_yearInReviewEnable',
    '_publicFlowsEnabled',
  ];

  /**
   * Null until flags have been set, and again after `dispose`, so the getters that read it use
   * optional chaining.
   */
  _remoteFeatureFlags: Record<string, unknown> | null = null;
  _flowsEnabled = false;
  /**
   * Has three states, so that "not known yet" can be told apart from "off".
   */
  _flowsEnabledNew: MaybeKnown = FieldBoolean._UNDEFINED;
  _legacyFilesEnabled = true;
  _userFlowsCohort: Cohort = UserFlowsCohorts._UNDEFINED;
  _yearInReviewEnable = false;
  _publicFlowsEnabled = false;
  analyticsEnabled = false;
  reportButtonEnabled = false;
  reporterComponentId = '';

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  get isFlowsEnabled() {
    return this._flowsEnabled;
  }

  get flowsEnabledNew() {
    return this._flowsEnabledNew;
  }

  get legacyFilesEnabled() {
    return this._legacyFilesEnabled;
  }

  get userFlowsCohort() {
    return this._userFlowsCohort;
  }

  get yearInReviewEnable() {
    return this._yearInReviewEnable;
  }

  get publicFlowsEnabled() {
    return this._publicFlowsEnabled;
  }

  get flowBuilderCarouselId() {
    const id = this._remoteFeatureFlags?.flowBuilderCarouselId;
    // Converts other types to text, so 42 becomes "42". A missing id has to be handled first, or
    // it would become the text "undefined".
    return id === undefined ? undefined : String(id);
  }

  get eligibleGiftCards() {
    // Passed on unconverted with the type `unknown`, so callers must check its shape.
    return this._remoteFeatureFlags?.eligibleGiftCards;
  }

  setFirebaseFeatureFlags(flags: Record<string, unknown>) {
    this._remoteFeatureFlags = flags;
  }

  setFlowsEnabled(value: boolean) {
    this._flowsEnabled = value;
  }

  setFlowsEnabledNew(value?: boolean) {
    // A missing value counts as false. After this call the state is known, and only `dispose`
    // makes it unknown again.
    this._flowsEnabledNew = value ? FieldBoolean._TRUE : FieldBoolean._FALSE;
  }

  setLegacyFilesEnabled(value: boolean) {
    this._legacyFilesEnabled = value;
  }

  setUserFlowsCohort(value: Cohort) {
    this._userFlowsCohort = value;
  }

  setYearInReviewEnable(value: boolean) {
    this._yearInReviewEnable = value;
  }

  setPublicFlowsEnabled(value: boolean) {
    this._publicFlowsEnabled = value;
  }

  setIsAnalyticsEnabled(value: boolean) {
    this.analyticsEnabled = value;
  }

  setIsReportButtonEnabled(value: boolean) {
    this.reportButtonEnabled = value;
  }

  setReporterComponentId(value: string) {
    this.reporterComponentId = value;
  }

  dispose() {
    // Only these three fields are cleared here; the other switches, including the cohort, keep
    // their values.
    this._remoteFeatureFlags = null;
    this._flowsEnabled = false;
    this._flowsEnabledNew = FieldBoolean._UNDEFINED;
  }
}

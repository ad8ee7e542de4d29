import {makeAutoObservable} from 'mobx';
import {FieldBoolean} from '@/constants/FieldBoolean';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {kept} from './kept';

type Cohort = (typeof UserFlowsCohorts)[keyof typeof UserFlowsCohorts];
type MaybeKnown = (typeof FieldBoolean)[keyof typeof FieldBoolean];

/** What this member may use, and the developer's switches. */
export class FeatureFlagStore {
  static readonly kept = {
    _remoteFeatureFlags: kept.object,
    _flowsEnabled: kept.plain,
    _flowsEnabledNew: kept.plain,
    _flowsAndFilesEnabled: kept.plain,
    _onlyFlowsEnabled: kept.plain,
    _onlyFilesEnabled: kept.plain,
    _legacyFilesEnabled: kept.plain,
    _userFlowsCohort: kept.plain,
    _yearInReviewEnable: kept.plain,
    _publicFlowsEnabled: kept.plain,
  };

  _remoteFeatureFlags: Record<string, unknown> | null = null;
  _flowsEnabled = false;
  _flowsEnabledNew: MaybeKnown = FieldBoolean._UNDEFINED;
  _flowsAndFilesEnabled = false;
  _onlyFlowsEnabled = false;
  _onlyFilesEnabled = false;
  _legacyFilesEnabled = true;
  _userFlowsCohort: Cohort = UserFlowsCohorts._UNDEFINED;
  _yearInReviewEnable = false;
  _publicFlowsEnabled = false;
  _isAnalyticsEnabled = false;
  _isReportButtonEnabled = false;
  _reporterComponentId = '';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setFirebaseFeatureFlags(flags: Record<string, unknown>) {
    this._remoteFeatureFlags = flags;
  }

  get isFlowsEnabled() {
    return this._flowsEnabled;
  }

  setFlowsEnabled(value: boolean) {
    this._flowsEnabled = value;
  }

  get flowsEnabledNew() {
    return this._flowsEnabledNew;
  }

  setFlowsEnabledNew(value?: boolean) {
    this._flowsEnabledNew = value ? FieldBoolean._TRUE : FieldBoolean._FALSE;
  }

  get legacyFilesEnabled() {
    return this._legacyFilesEnabled;
  }

  setLegacyFilesEnabled(value: boolean) {
    this._legacyFilesEnabled = value;
  }

  get userFlowsCohort() {
    return this._userFlowsCohort;
  }

  setUserFlowsCohort(value: Cohort) {
    this._userFlowsCohort = value;
  }

  get yearInReviewEnable() {
    return this._yearInReviewEnable;
  }

  setYearInReviewEnable(value: boolean) {
    this._yearInReviewEnable = value;
  }

  get publicFlowsEnabled() {
    return this._publicFlowsEnabled;
  }

  setPublicFlowsEnabled(value: boolean) {
    this._publicFlowsEnabled = value;
  }

  get analyticsEnabled() {
    return this._isAnalyticsEnabled;
  }

  setIsAnalyticsEnabled(value: boolean) {
    this._isAnalyticsEnabled = value;
  }

  get reportButtonEnabled() {
    return this._isReportButtonEnabled;
  }

  setIsReportButtonEnabled(value: boolean) {
    this._isReportButtonEnabled = value;
  }

  get reporterComponentId() {
    return this._reporterComponentId;
  }

  setReporterComponentId(value: string) {
    this._reporterComponentId = value;
  }

  get flowBuilderCarouselId() {
    const id = this._remoteFeatureFlags?.flowBuilderCarouselId;
    return id === undefined ? undefined : String(id);
  }

  get eligibleGiftCards() {
    return this._remoteFeatureFlags?.eligibleGiftCards;
  }

  dispose() {
    this._remoteFeatureFlags = null;
    this._flowsEnabled = false;
    this._flowsEnabledNew = FieldBoolean._UNDEFINED;
  }
}

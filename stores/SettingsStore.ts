import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

type Offer = {opt_in: boolean};

/** Requested after every start. */
export class SettingsStore {
  isPushEnabled = false;
  /** The set itself is changed, not replaced. */
  disabledMobileNotifications = new Set<string>();
  isCalendarEnabled = false;
  isRefreshing = false;
  isAddBankDetailsSession = false;
  appsFlyerDeviceId = '';

  aiComposerEnabled = false;
  aiComposerState = false;
  priorityLeadsEnabled = false;
  priorityLeadsState = false;

  constructor() {
    makeAutoObservable(this);
  }

  setPushEnabled(value: boolean) {
    this.isPushEnabled = value;
  }

  setMobileNotificationSet(disabled: Set<string>) {
    this.disabledMobileNotifications = disabled;
  }

  setCalendarEnabled(value: boolean) {
    this.isCalendarEnabled = value;
  }

  setRefreshing(value: boolean) {
    this.isRefreshing = value;
  }

  setIsAddBankDetailsSession(value: boolean) {
    this.isAddBankDetailsSession = value;
  }

  setAppsFlyerDeviceId(id: string) {
    this.appsFlyerDeviceId = id;
  }

  /** After the member has used the switch, the data only contains `opt_in`, and the availability stays as it was. */
  setAIComposerData({opt_in, auto_suggestion}: Offer & {auto_suggestion?: boolean}) {
    this.aiComposerState = opt_in;
    this.aiComposerEnabled = auto_suggestion ?? this.aiComposerEnabled;
  }

  setPriorityLeadsData({opt_in, hot_leads}: Offer & {hot_leads?: boolean}) {
    this.priorityLeadsState = opt_in;
    this.priorityLeadsEnabled = hot_leads ?? this.priorityLeadsEnabled;
  }

  dispose() {
    reset(this, {keep: ['appsFlyerDeviceId']});
  }
}

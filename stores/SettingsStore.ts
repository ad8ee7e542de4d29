import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

type Offer = {opt_in: boolean};

/**
 * The permissions on the device and the features on the server, for the settings screens. They are requested after
 * every start.
 */
export class SettingsStore {
  isPushEnabled = false;
  /** The kinds of push messages that the member has switched off. The set itself is changed, not replaced. */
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

  /**
   * After the member has used the switch, the data only contains `opt_in`. Whether the feature is available then stays
   * as it was.
   */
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

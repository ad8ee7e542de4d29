import {makeAutoObservable} from 'mobx';
import type {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {reset} from './reset';

/** Times are in milliseconds since 1970, 0 for never. */
export interface RateAppRecord {
  /** The number of prompts in the current cycle of three. */
  triggersInitiated: number;
  lastTriggerInitiatedTimestamp: number;
  lastTwoTriggersInitiated: ERateAppTriggers[];
  isCreatProjectTriggered: boolean;
  referralPopupShownTimestamp: number;
  newInquiryTriggers: number;
}

/** The server keeps this record. */
export class RateAppStore {
  rateAppData: RateAppRecord = {
    triggersInitiated: 0,
    lastTriggerInitiatedTimestamp: 0,
    lastTwoTriggersInitiated: [],
    isCreatProjectTriggered: false,
    referralPopupShownTimestamp: 0,
    newInquiryTriggers: 0,
  };

  /** Whether the member's record has loaded. Until then `rateAppData` only contains default values. */
  isKnown = false;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  setRateAppData(record: RateAppRecord) {
    this.rateAppData = record;
    this.isKnown = true;
  }

  dispose() {
    reset(this);
  }
}

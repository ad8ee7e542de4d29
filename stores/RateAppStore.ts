import {makeAutoObservable} from 'mobx';
import type {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {reset} from './reset';

/** Times are in milliseconds since 1970, 0 for never. */
export interface RateAppRecord {
  /** Prompts of the current cycle of three. */
  triggersInitiated: number;
  lastTriggerInitiatedTimestamp: number;
  lastTwoTriggersInitiated: ERateAppTriggers[];
  isCreatProjectTriggered: boolean;
  referralPopupShownTimestamp: number;
  newInquiryTriggers: number;
}

/** When the member was asked for a rating, and after what. The server keeps the record. */
export class RateAppStore {
  rateAppData: RateAppRecord = {
    triggersInitiated: 0,
    lastTriggerInitiatedTimestamp: 0,
    lastTwoTriggersInitiated: [],
    isCreatProjectTriggered: false,
    referralPopupShownTimestamp: 0,
    newInquiryTriggers: 0,
  };

  /** Until then the record above says nothing of this member. */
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

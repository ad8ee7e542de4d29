import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

export interface PendingDeepLink {
  url: string;
  appsFlyerProps: Record<string, unknown>;
  useDirectHandling: boolean;
}

/** The link that waits until member and business are there. */
export class DeepLinkingStore {
  deepLinkData?: PendingDeepLink = undefined;
  isUserFetched = false;
  isCompanyFetched = false;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  setDeepLinkData(link?: PendingDeepLink) {
    this.deepLinkData = link;
  }

  setIsUserFetched(value: boolean) {
    this.isUserFetched = value;
  }

  setIsCompanyFetched(value: boolean) {
    this.isCompanyFetched = value;
  }

  /** A link may wait for the next member. */
  dispose() {
    reset(this, {keep: ['deepLinkData']});
  }
}

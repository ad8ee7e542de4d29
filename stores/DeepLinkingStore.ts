import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

export interface PendingDeepLink {
  url: string;
  appsFlyerProps: Record<string, unknown>;
  useDirectHandling: boolean;
}

/** A link that opens as soon as the member and the business have loaded. */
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

  /** Keeps the link, because it may be waiting until the next member signs in. */
  dispose() {
    reset(this, {keep: ['deepLinkData']});
  }
}

import {makeAutoObservable} from 'mobx';
import {LoadingStatus} from '@/constants/LoadingStatus';
import type {ValueOf} from '@/constants/ValueOf';
import {reset} from './reset';

export interface BlogFeedItem {
  title: string;
  link: string;
  category: string;
  srcset: string;
  /** The age of the article in words, such as "2 hours". */
  timeSincePubDate: string;
}

/** The articles of the blog. */
export class ContentStore {
  items: readonly BlogFeedItem[] = [];
  loadingStatus: ValueOf<typeof LoadingStatus> = LoadingStatus._LOADING;
  errorString?: string = undefined;

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  setLoading() {
    this.loadingStatus = LoadingStatus._LOADING;
  }

  setBlogRssItems(items: readonly BlogFeedItem[]) {
    this.items = items;
    this.loadingStatus = LoadingStatus._IDLE;
  }

  /** Keeps the articles that have already loaded. */
  setLoadingStatusError(text: string) {
    this.loadingStatus = LoadingStatus._ERROR;
    this.errorString = text;
  }

  dispose() {
    reset(this, {keep: ['errorString']});
  }
}

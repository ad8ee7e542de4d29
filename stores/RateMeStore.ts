import {makeAutoObservable} from 'mobx';
import type {Kept} from './persistence';
import {reset} from './reset';

/** How often an older version of the app asked for a rating. The server's record starts with this number. */
export class RateMeStore {
  static readonly kept: Kept<RateMeStore> = ['dateShown', 'counter'];

  dateShown: string | null = null;
  counter = 0;

  constructor() {
    makeAutoObservable(this);
  }

  get totalCount() {
    return this.counter;
  }

  get lastDateShown() {
    return this.dateShown;
  }

  addToCounter() {
    this.counter += 1;
  }

  dispose() {
    reset(this);
  }
}

import {Listeners} from '../Listeners';
import {inMemory} from './inMemory';
import type {FollowOtherTabs} from './types';

export const storage = inMemory();

/** For tests: emits the keys whose values another tab has changed. */
export const changedElsewhere = new Listeners<string>();

export const followOtherTabs: FollowOtherTabs = (key, tell) =>
  void changedElsewhere.subscribe(changed => {
    if (changed === key) tell();
  });

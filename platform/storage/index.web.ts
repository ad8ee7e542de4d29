import {overLocalStorage} from './overLocalStorage';
import type {FollowOtherTabs} from './types';

// Reading the global itself throws where the browser forbids storage.
export const storage = overLocalStorage(() => window.localStorage);

export const followOtherTabs: FollowOtherTabs = (key, tell) =>
  addEventListener('storage', event => {
    if (event.key === key) tell();
  });

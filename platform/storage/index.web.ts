import {overLocalStorage} from './overLocalStorage';
import type {FollowOtherTabs} from './types';

// Reading the global itself throws where the browser forbids storage.
export const storage = overLocalStorage(() => window.localStorage);

export const followOtherTabs: FollowOtherTabs = (key, tell) => {
  addEventListener('storage', event => {
    if (event.key === key) tell();
  });
  // A page that is left and comes back with the back button goes on where it was, and has heard nothing meanwhile.
  addEventListener('pageshow', ({persisted}) => {
    if (persisted) tell();
  });
};

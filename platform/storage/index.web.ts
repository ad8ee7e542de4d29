import {overLocalStorage} from './overLocalStorage';
import type {FollowOtherTabs} from './types';

// Passes a function, because reading `localStorage` throws an error if the browser forbids storage.
export const storage = overLocalStorage(() => window.localStorage);

export const followOtherTabs: FollowOtherTabs = (key, tell) => {
  addEventListener('storage', event => {
    if (event.key === key) tell();
  });
  // When the member returns with the back button, the browser may show the old page as it was. This page has missed all
  // events in between.
  addEventListener('pageshow', ({persisted}) => {
    if (persisted) tell();
  });
};

import 'expo-sqlite/localStorage/install';
import {overLocalStorage} from './overLocalStorage';
import type {FollowOtherTabs} from './types';

export const storage = overLocalStorage(() => localStorage);

/** Does nothing, because phones have no tabs. */
export const followOtherTabs: FollowOtherTabs = () => {};

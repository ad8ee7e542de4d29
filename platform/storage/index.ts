import 'expo-sqlite/localStorage/install';
import {overLocalStorage} from './overLocalStorage';
import type {FollowOtherTabs} from './types';

export const storage = overLocalStorage(() => localStorage);

/** A phone has none. */
export const followOtherTabs: FollowOtherTabs = () => {};

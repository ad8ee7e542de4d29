/*
 * Provides the manager for account records, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmAccount} from './NonRealmAccount';

export const NonRealmAccountManager = managerOf<NonRealmAccount>('NonRealmAccount', () => NonRealmAccount);

/*
 * Provides the manager for smart file actions, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmAction} from './NonRealmAction';

export const NonRealmActionManager = managerOf<NonRealmAction>('NonRealmAction', () => NonRealmAction);

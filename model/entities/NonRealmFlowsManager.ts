/*
 * Creates the manager that turns records into smart file entities.
 */
import {managerOf} from './base/managerOf';
import {NonRealmFlow} from './NonRealmFlow';

export const NonRealmFlowsManager = managerOf<NonRealmFlow>('NonRealmFlow', () => NonRealmFlow);

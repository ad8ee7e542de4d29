/*
 * Creates the manager for task entities; the class comes from a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmTask} from './NonRealmTask';

export const NonRealmTaskManager = managerOf<NonRealmTask>('NonRealmTask', () => NonRealmTask);

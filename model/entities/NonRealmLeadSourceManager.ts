/*
 * Creates the manager of lead sources, naming the class lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmLeadSource} from './NonRealmLeadSource';

export const NonRealmLeadSourceManager = managerOf<NonRealmLeadSource>('NonRealmLeadSource', () => NonRealmLeadSource);

/*
 * Creates the manager for project type entities; the class comes from a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmProjectType} from './NonRealmProjectType';

export const NonRealmProjectTypeManager = managerOf<NonRealmProjectType>(
  'NonRealmProjectType',
  () => NonRealmProjectType,
);

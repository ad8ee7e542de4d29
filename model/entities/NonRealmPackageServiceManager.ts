/*
 * Creates the manager of package items, with the class resolved lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmPackageService} from './NonRealmPackageService';

export const NonRealmPackageServiceManager = managerOf<NonRealmPackageService>(
  'NonRealmPackageService',
  () => NonRealmPackageService,
);

/*
 * Creates the manager of version containers; the function defers the lookup of the class.
 */
import {managerOf} from './base/managerOf';
import {NonRealmFileVersionContainer} from './NonRealmFileVersionContainer';

export const NonRealmFileVersionContainerManager = managerOf<NonRealmFileVersionContainer>(
  'NonRealmFileVersionContainer',
  () => NonRealmFileVersionContainer,
);

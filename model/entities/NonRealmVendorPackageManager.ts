/*
 * Creates the manager for package entities; the class comes from a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmVendorPackage} from './NonRealmVendorPackage';

export const NonRealmVendorPackageManager = managerOf<NonRealmVendorPackage>(
  'NonRealmVendorPackage',
  () => NonRealmVendorPackage,
);

import {managerOf} from './base/managerOf';
import {NonRealmCompanyVendorPackage} from './NonRealmCompanyVendorPackage';

export const NonRealmCompanyVendorPackageManager = managerOf<NonRealmCompanyVendorPackage>(
  'NonRealmCompanyVendorPackage',
  () => NonRealmCompanyVendorPackage,
);

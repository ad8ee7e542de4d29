import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmCompanyVendorPackage} from './NonRealmCompanyVendorPackage';

export class NonRealmCompanyVendorPackageManager extends NonRealmBaseManager<NonRealmCompanyVendorPackage> {
  static readonly instance = new NonRealmCompanyVendorPackageManager();
  readonly MODEL_NAME = 'NonRealmCompanyVendorPackage';

  getModelWrapper() {
    return NonRealmCompanyVendorPackage;
  }
}

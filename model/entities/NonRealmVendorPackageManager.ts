import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmVendorPackage} from './NonRealmVendorPackage';

export class NonRealmVendorPackageManager extends NonRealmBaseManager<NonRealmVendorPackage> {
  static readonly instance = new NonRealmVendorPackageManager();
  readonly MODEL_NAME = 'NonRealmVendorPackage';

  getModelWrapper() {
    return NonRealmVendorPackage;
  }
}

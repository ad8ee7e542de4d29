import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmPackageService} from './NonRealmPackageService';

export class NonRealmPackageServiceManager extends NonRealmBaseManager<NonRealmPackageService> {
  static readonly instance = new NonRealmPackageServiceManager();
  readonly MODEL_NAME = 'NonRealmPackageService';

  getModelWrapper() {
    return NonRealmPackageService;
  }
}

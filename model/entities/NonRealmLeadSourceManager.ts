import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmLeadSource} from './NonRealmLeadSource';

export class NonRealmLeadSourceManager extends NonRealmBaseManager<NonRealmLeadSource> {
  static readonly instance = new NonRealmLeadSourceManager();
  readonly MODEL_NAME = 'NonRealmLeadSource';

  getModelWrapper() {
    return NonRealmLeadSource;
  }
}

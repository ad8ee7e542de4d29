import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmLocation} from './NonRealmLocation';

export class NonRealmLocationManager extends NonRealmBaseManager<NonRealmLocation> {
  static readonly instance = new NonRealmLocationManager();
  readonly MODEL_NAME = 'NonRealmLocation';

  getModelWrapper() {
    return NonRealmLocation;
  }
}

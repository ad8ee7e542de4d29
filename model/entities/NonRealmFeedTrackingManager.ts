import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmFeedTracking} from './NonRealmFeedTracking';

export class NonRealmFeedTrackingManager extends NonRealmBaseManager<NonRealmFeedTracking> {
  static readonly instance = new NonRealmFeedTrackingManager();
  readonly MODEL_NAME = 'NonRealmFeedTracking';

  getModelWrapper() {
    return NonRealmFeedTracking;
  }
}

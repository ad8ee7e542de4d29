import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmFeed} from './NonRealmFeed';

export class NonRealmFeedManager extends NonRealmBaseManager<NonRealmFeed> {
  static readonly instance = new NonRealmFeedManager();
  readonly MODEL_NAME = 'NonRealmFeed';

  getModelWrapper() {
    return NonRealmFeed;
  }
}

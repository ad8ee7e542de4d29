import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmFeedItem} from './NonRealmFeedItem';

export class NonRealmFeedItemManager extends NonRealmBaseManager<NonRealmFeedItem> {
  static readonly instance = new NonRealmFeedItemManager();
  readonly MODEL_NAME = 'NonRealmFeedItem';

  getModelWrapper() {
    return NonRealmFeedItem;
  }
}

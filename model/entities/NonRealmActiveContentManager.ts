import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmActiveContent} from './NonRealmActiveContent';

export class NonRealmActiveContentManager extends NonRealmBaseManager<NonRealmActiveContent> {
  static readonly instance = new NonRealmActiveContentManager();
  readonly MODEL_NAME = 'NonRealmActiveContent';

  getModelWrapper() {
    return NonRealmActiveContent;
  }
}

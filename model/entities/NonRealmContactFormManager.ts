import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmContactForm} from './NonRealmContactForm';

export class NonRealmContactFormManager extends NonRealmBaseManager<NonRealmContactForm> {
  static readonly instance = new NonRealmContactFormManager();
  readonly MODEL_NAME = 'NonRealmContactForm';

  getModelWrapper() {
    return NonRealmContactForm;
  }
}

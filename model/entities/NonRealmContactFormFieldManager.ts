import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmContactFormField} from './NonRealmContactFormField';

export class NonRealmContactFormFieldManager extends NonRealmBaseManager<NonRealmContactFormField> {
  static readonly instance = new NonRealmContactFormFieldManager();
  readonly MODEL_NAME = 'ContactFormField';

  getModelWrapper() {
    return NonRealmContactFormField;
  }
}

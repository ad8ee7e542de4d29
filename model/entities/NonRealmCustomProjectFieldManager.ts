import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmCustomProjectField} from './NonRealmCustomProjectField';

export class NonRealmCustomProjectFieldManager extends NonRealmBaseManager<NonRealmCustomProjectField> {
  static readonly instance = new NonRealmCustomProjectFieldManager();
  readonly MODEL_NAME = 'NonRealmCustomProjectField';

  getModelWrapper() {
    return NonRealmCustomProjectField;
  }
}

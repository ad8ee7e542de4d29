import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmEmailSignature} from './NonRealmEmailSignature';

export class NonRealmEmailSignatureManager extends NonRealmBaseManager<NonRealmEmailSignature> {
  static readonly instance = new NonRealmEmailSignatureManager();
  readonly MODEL_NAME = 'NonRealmEmailSignature';

  getModelWrapper() {
    return NonRealmEmailSignature;
  }
}

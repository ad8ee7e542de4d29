import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmAsset} from './NonRealmAsset';

export class NonRealmAssetManager extends NonRealmBaseManager<NonRealmAsset> {
  static readonly instance = new NonRealmAssetManager();
  readonly MODEL_NAME = 'Asset';

  getModelWrapper() {
    return NonRealmAsset;
  }
}

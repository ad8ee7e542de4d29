import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmCoverImage} from './NonRealmCoverImage';

export class NonRealmCoverImageManager extends NonRealmBaseManager<NonRealmCoverImage> {
  static readonly instance = new NonRealmCoverImageManager();
  readonly MODEL_NAME = 'CoverImage';

  getModelWrapper() {
    return NonRealmCoverImage;
  }
}

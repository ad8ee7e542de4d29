import {entityWith} from './base/entityWith';
import {always, many, whenNotNull} from './base/fields';
import type {NonRealmAsset} from './NonRealmAsset';
import {NonRealmAssetManager} from './NonRealmAssetManager';
import type {NonRealmCoverImage} from './NonRealmCoverImage';
import {NonRealmCoverImageManager} from './NonRealmCoverImageManager';

/** Its text may be loaded later than the other fields. */
export class NonRealmEmailTemplate extends entityWith({
  id: always<string>(),
  title: whenNotNull<string>(),
  emailType: whenNotNull<string>(),
  subject: whenNotNull<string>(),
  htmlBody: whenNotNull<string>(),
  fileAttachments: many<NonRealmAsset>(() => NonRealmAssetManager.instance),
  imageAttachments: many<NonRealmCoverImage>(() => NonRealmCoverImageManager.instance),
}) {
  get numberOfAttachments() {
    return (this.fileAttachments?.length ?? 0) + (this.imageAttachments?.length ?? 0);
  }
}

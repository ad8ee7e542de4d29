import {entityWith} from './base/entityWith';
import {always, whenTruthy} from './base/fields';

export class NonRealmFileAttachment extends entityWith({
  id: always<string>(),
  url: whenTruthy<string>(),
  name: whenTruthy<string>(),
  assetName: whenTruthy<string>(),
  fileType: whenTruthy<string>(),
  creatorId: whenTruthy<string>(),
  createdAt: whenTruthy<string>(),
  feedItemId: whenTruthy<string>(),
  workspaceId: whenTruthy<string>(),
}) {
  fullFileName() {
    const name = this.name || this.assetName || '';
    return !this.fileType || name.toLowerCase().endsWith(`.${this.fileType}`) ? name : `${name}.${this.fileType}`;
  }
}

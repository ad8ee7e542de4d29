import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmFileAttachment} from './NonRealmFileAttachment';

export class NonRealmFileAttachmentManager extends NonRealmBaseManager<NonRealmFileAttachment> {
  static readonly instance = new NonRealmFileAttachmentManager();
  readonly MODEL_NAME = 'NonRealmFileAttachment';

  getModelWrapper() {
    return NonRealmFileAttachment;
  }
}

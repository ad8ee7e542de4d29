/*
 * Creates the manager of file attachments, which looks up the class when needed.
 */
import {managerOf} from './base/managerOf';
import {NonRealmFileAttachment} from './NonRealmFileAttachment';

export const NonRealmFileAttachmentManager = managerOf<NonRealmFileAttachment>(
  'NonRealmFileAttachment',
  () => NonRealmFileAttachment,
);

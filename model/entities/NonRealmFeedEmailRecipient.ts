import {entityWith} from './base/entityWith';
import {always} from './base/fields';

export class NonRealmFeedEmailRecipient extends entityWith({
  recipientId: always<string>(),
  recipientEmail: always<string>(),
  messageId: always<string>(),
  threadId: always<string>(),
  references: always<string>(),
  fromEmail: always<string>(),
}) {}

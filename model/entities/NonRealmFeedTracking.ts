import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** That somebody opened an e-mail, or that it came back. */
export class NonRealmFeedTracking extends entityWith({
  emailId: always<string>(),
  toUserId: always<string>(),
  viewed: always<string>(),
  bouncedOn: always<string>(),
  source: always<string>(),
}) {}

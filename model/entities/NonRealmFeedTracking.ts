import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** Says that a recipient has opened an email, or that it couldn't be delivered. */
export class NonRealmFeedTracking extends entityWith({
  emailId: always<string>(),
  toUserId: always<string>(),
  viewed: always<string>(),
  bouncedOn: always<string>(),
  source: always<string>(),
}) {}

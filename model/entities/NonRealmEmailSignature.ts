import {entityWith} from './base/entityWith';
import {always, alwaysOr, whenPresent} from './base/fields';

export class NonRealmEmailSignature extends entityWith({
  id: always<string>(),
  title: whenPresent<string | null>(),
  htmlBody: alwaysOr(''),
}) {}

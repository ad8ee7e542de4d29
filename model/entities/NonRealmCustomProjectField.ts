import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** A field that the company has added to its projects, with the value for one project. */
export class NonRealmCustomProjectField extends entityWith({
  id: always<string>(),
  name: always<string>(),
  value: always<string>(),
  type: always<string>(),
  order: always<number>(),
  /** The key with which smart files insert the value. */
  identifier: always<string>(),
}) {}

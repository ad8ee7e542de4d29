import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** A question of the business's own about its projects, with the answer for one of them. */
export class NonRealmCustomProjectField extends entityWith({
  id: always<string>(),
  name: always<string>(),
  value: always<string>(),
  type: always<string>(),
  order: always<number>(),
  /** The key under which smart files take the answer over. */
  identifier: always<string>(),
}) {}

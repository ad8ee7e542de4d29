import {entityWith} from './base/entityWith';
import {always, whenNotNull} from './base/fields';

/** The member sees its path as its name. */
export class NonRealmTemplateFolder extends entityWith({
  id: always<string>(),
  path: whenNotNull<string>(),
  order: whenNotNull<number>(),
  companyId: whenNotNull<string>(),
  createdAt: whenNotNull<string>(),
  updatedAt: whenNotNull<string>(),
}) {}

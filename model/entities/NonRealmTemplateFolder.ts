import {entityWith} from './base/entityWith';
import {always, whenNotNull} from './base/fields';

/** A folder in which a business keeps smart-file templates. Its path is the name that the member sees. */
export class NonRealmTemplateFolder extends entityWith({
  id: always<string>(),
  path: whenNotNull<string>(),
  order: whenNotNull<number>(),
  companyId: whenNotNull<string>(),
  createdAt: whenNotNull<string>(),
  updatedAt: whenNotNull<string>(),
}) {}

import {entityWith} from './base/entityWith';
import {always, whenNotNull} from './base/fields';

/** How a client found the business. */
export class NonRealmLeadSource extends entityWith({
  id: always<string>(),
  label: whenNotNull<string>(),
  editable: whenNotNull<boolean>(),
  openText: whenNotNull<boolean>(),
}) {}

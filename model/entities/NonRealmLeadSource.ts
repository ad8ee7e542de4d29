/*
 * Holds a lead source, whose fields other than the id ignore null values.
 */
import {entityWith} from './base/entityWith';
import {always, whenNotNull} from './base/fields';

export class NonRealmLeadSource extends entityWith({
  id: always<string>(),
  label: whenNotNull<string>(),
  editable: whenNotNull<boolean>(),
  openText: whenNotNull<boolean>(),
}) {}

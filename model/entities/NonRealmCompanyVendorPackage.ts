import {entityWith} from './base/entityWith';
import {always, whenNotNull} from './base/fields';

/** A package that the business has saved, to be offered again. */
export class NonRealmCompanyVendorPackage extends entityWith({
  id: always<string>(),
  title: whenNotNull<string>(),
  baseServicesCount: whenNotNull<number>(),
  totalPrice: whenNotNull<number>(),
}) {}

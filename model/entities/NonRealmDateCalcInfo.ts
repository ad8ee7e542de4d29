import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/**
 * The rule by which the due date of a payment depends on the project. The app sends it back to the server unchanged.
 */
export class NonRealmDateCalcInfo extends entityWith({
  calcType: always<string>(),
  calcTypeCd: always<number>(),
  calcOperatorType: always<'before' | 'after'>(),
  calcOperatorTypeCd: always<number>(),
  dateUnitType: always<string>(),
  dateUnitTypeCd: always<number>(),
  isTbd: always<boolean>(),
  relatedValueType: always<string>(),
  relatedValueTypeCd: always<number>(),
  value: always<string>(),
}) {}

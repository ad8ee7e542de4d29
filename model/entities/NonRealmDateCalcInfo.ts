import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** The rule for the due date of a payment. The app calculates the date from it, and sends a new rule after a change. */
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

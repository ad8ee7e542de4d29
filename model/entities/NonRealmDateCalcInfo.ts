import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** How the day of a payment follows from the project. The server gets these back as it sent them. */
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

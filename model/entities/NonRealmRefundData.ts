/*
 * Declares the refund flags and amount, which share one update rule.
 */
import {entityWith} from './base/entityWith';
import {always} from './base/fields';

export class NonRealmRefundData extends entityWith({
  isRefunded: always<boolean>(),
  isPending: always<boolean>(),
  refundedAmount: always<number>(),
}) {}

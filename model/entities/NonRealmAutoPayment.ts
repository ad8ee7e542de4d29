/*
 * Holds only the status of an automatic payment, limited to the values of AUTO_PAYMENT_STATUS.
 */
import type {AUTO_PAYMENT_STATUS} from '@/constants/AppConstants/AUTO_PAYMENT_STATUS';
import type {ValueOf} from '@/constants/ValueOf';
import {entityWith} from './base/entityWith';
import {always} from './base/fields';

export class NonRealmAutoPayment extends entityWith({
  status: always<ValueOf<typeof AUTO_PAYMENT_STATUS>>(),
}) {}

/*
 * Provides the manager for automatic payment records, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmAutoPayment} from './NonRealmAutoPayment';

export const NonRealmAutoPaymentManager = managerOf<NonRealmAutoPayment>(
  'NonRealmAutoPayment',
  () => NonRealmAutoPayment,
);

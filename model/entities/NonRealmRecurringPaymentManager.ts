/*
 * Creates the manager for recurring payment entities; the class comes from a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmRecurringPayment} from './NonRealmRecurringPayment';

export const NonRealmRecurringPaymentManager = managerOf<NonRealmRecurringPayment>(
  'NonRealmRecurringPayment',
  () => NonRealmRecurringPayment,
);

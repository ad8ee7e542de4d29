/*
 * Creates the manager for payment method entities; the class comes from a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmPaymentMethod} from './NonRealmPaymentMethod';

export const NonRealmPaymentMethodManager = managerOf<NonRealmPaymentMethod>(
  'NonRealmPaymentMethod',
  () => NonRealmPaymentMethod,
);

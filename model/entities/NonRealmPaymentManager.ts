/*
 * Creates the manager for payment entities; the class is supplied through a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmPayment} from './NonRealmPayment';

export const NonRealmPaymentManager = managerOf<NonRealmPayment>('NonRealmPayment', () => NonRealmPayment);

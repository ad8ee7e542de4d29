/*
 * Declares the fields of a payment method. Each has a rule for when an incoming value counts: the
 * texts at the end need a truthy one.
 */
import {entityWith} from './base/entityWith';
import {whenNotNull, whenPresent, whenTruthy} from './base/fields';

export class NonRealmPaymentMethod extends entityWith({
  id: whenNotNull<string>(),
  paymentMethodType: whenPresent<string | null>(),
  last4: whenPresent<string | null>(),
  userId: whenTruthy<string>(),
  name: whenTruthy<string>(),
  paidBy: whenTruthy<string>(),
}) {}
